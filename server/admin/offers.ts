import { type Static, Type } from 'typebox';
import { ageGroups } from '../../app/core/engine/account/age';
import type { AdminOffer } from '../../app/core/engine/admin-panel';
import { requestId } from '../account/issue-accounts';
import { addOffer, offerColumns } from '../ads/offers';
import { idOfRequest } from '../data/secrets';
import type { Server } from '../data/server';
import { logStaff } from '../data/staff-log';
import { mostCourses } from '../data/users';
import { Refusal } from '../http/refusal';
import type { Call, OnOne } from '../route';

const inLanguages = (maxLength: number) => {
  const text = Type.String({ maxLength });
  return Type.Object({ ru: text, uz: text, en: text });
};

const offerBody = Type.Object({
  partner: Type.String({ maxLength: 80 }),
  title: inLanguages(120),
  text: inLanguages(500),
  cta: inLanguages(40),
  courses: Type.Array(Type.String({ maxLength: 40 }), { maxItems: mostCourses }),
  audience: Type.Array(Type.Enum(ageGroups), { maxItems: ageGroups.length }),
  priceNote: Type.String({ maxLength: 200 }),
  active: Type.Boolean(),
});
export const newOfferBody = Type.Object({
  ...offerBody.properties,
  request: Type.Optional(requestId),
});
const { title, text, cta } = offerBody.properties;
/** Of the texts only the languages that were edited: a colleague may be writing in the others. */
export const offerChangesBody = Type.Partial(
  Type.Object({
    ...offerBody.properties,
    title: Type.Partial(title),
    text: Type.Partial(text),
    cta: Type.Partial(cta),
  }),
);

type Fields = Partial<Static<typeof offerBody>>;

/** In the order in which learners see them. */
export function listOffers({ db }: Server): { items: AdminOffer[] } {
  const rows = db.all<Record<keyof AdminOffer, string> & { sort: number; leads: number }>(
    `SELECT id, partner, title, text, cta, courses, audience, priceNote, active, sort,
       (SELECT count(*) FROM leads WHERE offerId = offers.id) AS leads
     FROM offers ORDER BY sort, createdAt, id`,
  );
  return {
    items: rows.map((row) => ({
      ...row,
      title: JSON.parse(row.title),
      text: JSON.parse(row.text),
      cta: JSON.parse(row.cta),
      courses: JSON.parse(row.courses),
      audience: JSON.parse(row.audience),
      active: Boolean(row.active),
    })),
  };
}

export function createOffer(server: Server, call: Call<'admin', { body: typeof newOfferBody }>) {
  const { request, ...offer } = call.body;
  const fields = { ...offer, ...readFields(offer) };
  const id = idOfRequest(server, 'o', call.user.id, request);
  server.db.change(() => {
    // The same request again, after its answer was lost.
    if (server.db.get('SELECT 1 FROM offers WHERE id = ?', id)) return;
    addOffer(server, { ...fields, sort: 0 }, id);
    logStaff(server, call, 'offer.create', { offer: id });
  });
}

export function changeOffer(server: Server, call: OnOne<'admin', typeof offerChangesBody>) {
  const { params, body } = call;
  const { id } = params;
  server.db.change(() => {
    const offer = listOffers(server).items.find((known) => known.id === id);
    if (!offer) throw new Refusal('notFound');
    const fields = readFields({
      ...body,
      title: body.title && { ...offer.title, ...body.title },
      text: body.text && { ...offer.text, ...body.text },
      cta: body.cta && { ...offer.cta, ...body.cta },
    });
    server.db.changeRow('offers', id, offerColumns(fields));
    logStaff(server, call, 'offer.update', { offer: id }, { fields: Object.keys(fields) });
  });
}

/** Keeps the requests that the offer has brought. */
export function deleteOffer(server: Server, call: OnOne<'admin'>) {
  const { id } = call.params;
  server.db.change(() => {
    if (server.db.run('DELETE FROM offers WHERE id = ?', id) === 0) throw new Refusal('notFound');
    logStaff(server, call, 'offer.delete', { offer: id });
  });
}

/** Takes only what can be changed: older pages send the whole offer, with the number of leads. */
function readFields(body: Fields): Fields {
  if (body.partner?.trim() === '' || body.title?.ru.trim() === '') throw new Refusal('badRequest');
  const names = Object.keys(offerBody.properties) as (keyof Fields)[];
  return Object.fromEntries(
    names.filter((name) => body[name] !== undefined).map((name) => [name, body[name]]),
  );
}
