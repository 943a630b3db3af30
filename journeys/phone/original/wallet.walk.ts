/*
 * Runs one shared walk for each way of adding cash, with a user of the "poor-user" scenario.
 */
import { joinWithAddedCash, ways } from '../../original/addCash';
import { test } from '../walker';

test.use({ scenario: 'poor-user' });

for (const way of ways) {
  test(`money that comes by "${way}" leads back to the join that waited for it`, async ({
    phone,
    service,
  }) => {
    await joinWithAddedCash(phone, service.world, way);
  });
}
