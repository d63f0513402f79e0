import { Type } from 'typebox';
import { cleanLine } from '../../app/core/engine/account/names';
import type { AdminAd } from '../../app/core/engine/admin-panel';
import { requestId } from '../account/issue-accounts';
import { addSponsor } from '../ads/sponsors';
import { dropUnusedPictures, mostPictureText, pictureAddress, readPicture } from '../data/pictures';
import { idOfRequest } from '../data/secrets';
import type { Server } from '../data/server';
import { logStaff } from '../data/staff-log';
import { mostCourses } from '../data/users';
import { Refusal } from '../http/refusal';
import { readLink } from '../http/typed';
import type { Call, OnOne } from '../route';

const time = Type.Union([Type.Integer({ minimum: 0, maximum: 8.64e15 }), Type.Null()]);

export const adBody = Type.Object({
  sponsor: Type.String({ maxLength: 80 }),
  title: Type.String({ maxLength: 80 }),
  text: Type.String({ maxLength: 200 }),
  cta: Type.String({ maxLength: 40 }),
  url: Type.String({ maxLength: 500 }),
  image: Type.String({ maxLength: mostPictureText }),
  video: Type.String({ maxLength: 500 }),
  color: Type.String({ pattern: '^#[0-9a-fA-F]{6}$' }),
  placement: Type.Enum(['both', 'interstitial', 'banner', 'rewarded']),
  courses: Type.Array(Type.String({ maxLength: 40 }), { maxItems: mostCourses }),
  startsAt: time,
  endsAt: time,
  weight: Type.Integer({ minimum: 1, maximum: 10 }),
  active: Type.Boolean(),
  request: Type.Optional(requestId),
});
export const adChangesBody = Type.Object({ active: Type.Boolean() });

export function listAds(
  server: Server,
  { origin }: Pick<Call<'admin'>, 'origin'>,
): { items: AdminAd[] } {
  const rows = server.db.all<
    Omit<AdminAd, 'image' | 'courses' | 'active'> & {
      picture: string | null;
      courses: string;
      active: number;
    }
  >(
    `SELECT id, sponsor, title, text, cta, url, picture, video, color, placement, courses, startsAt,
       endsAt, weight, active, coalesce(sum(impressions), 0) AS impressions,
       coalesce(sum(clicks), 0) AS clicks
     FROM sponsors LEFT JOIN sponsorDays ON sponsorId = id
     GROUP BY id ORDER BY createdAt DESC, id`,
  );
  return {
    items: rows.map(({ picture, courses, active, ...row }) => ({
      ...row,
      image: picture ? pictureAddress(server, origin, picture) : '',
      courses: JSON.parse(courses),
      active: active === 1,
    })),
  };
}

export function createAd(server: Server, call: Call<'admin', { body: typeof adBody }>) {
  const { image, sponsor, request, ...ad } = call.body;
  const [title, url] = [cleanLine(ad.title), readLink(ad.url)];
  if (title.length < 2 || !url) throw new Refusal('badRequest');
  const id = idOfRequest(server, 's', call.user.id, request);
  server.db.change(() => {
    // The same request again, after its answer was lost.
    if (server.db.get('SELECT 1 FROM sponsors WHERE id = ?', id)) return;
    const picture = readPicture(server, image) ?? null;
    const texts = { sponsor: cleanLine(sponsor), title, url, video: readLink(ad.video) };
    addSponsor(server, { ...ad, ...texts, picture }, id);
    logStaff(server, call, 'ad.create', { ad: id });
  });
}

export function changeAd(server: Server, call: OnOne<'admin', typeof adChangesBody>) {
  const { id } = call.params;
  const { active } = call.body;
  server.db.change(() => {
    const isThere = server.db.changeRow('sponsors', id, { active: Number(active) });
    if (!isThere) throw new Refusal('notFound');
    logStaff(server, call, 'ad.update', { ad: id }, { active });
  });
}

export function deleteAd(server: Server, call: OnOne<'admin'>) {
  const { id } = call.params;
  server.db.change(() => {
    if (server.db.run('DELETE FROM sponsors WHERE id = ?', id) === 0) throw new Refusal('notFound');
    dropUnusedPictures(server);
    logStaff(server, call, 'ad.delete', { ad: id });
  });
}
