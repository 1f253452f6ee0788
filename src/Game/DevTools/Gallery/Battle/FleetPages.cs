/*
 * Sets the whole fleet side by side so that ships, pilots, weapons and evolved forms can be
 * compared. Still pages draw icons on a canvas at one common size, through Ship and Place. Moving
 * pages build a group of ships per turn and hand them to InTurns, which keeps one group active at
 * a time. Evolving plays the change of form and starts afresh whenever its group is switched on,
 * so its sequence has to fit into the group's turn.
 */
namespace Torvane;

/// <summary>What keeps the ships apart: all of them together, as small as a battle shows them.</summary>
static class FleetPages
{
    /// <summary>
    /// The size in canvas units to which the drawn part of an icon is scaled, not the whole
    /// picture.
    /// </summary>
    const float Small = 60;
    const int Columns = 4;

    /// <summary>A stranger can name what he sees.</summary>
    [GalleryPage("Fleet/Black shapes")]
    static SceneObject Shapes()
    {
        // A full flash in one colour covers the ship's own colours and leaves the outline. The
        // ships share this one Look.
        var black = new Look { Flash = 1, FlashColor = Color.Hex("#05070F") };
        var sheet = new Canvas("Shapes") { new Image(Picture.White, 720, 1280) { Tint = Color.Hex("#C8D4E4") } };
        for (var i = 0; i < ShipModel.All.Length; i++)
        {
            var at = Place(i);
            sheet.Add(Ship(ShipModel.All[i], 0, at, black));
            sheet.Add(new Label($"{ShipModel.All[i].Number}", 18, Color.Hex("#5A6A80")).At(at.X, at.Y - 62));
        }
        return sheet.Host;
    }

    /// <summary>Home shows in the colours, kind on the head.</summary>
    [GalleryPage("Fleet/Pilots")]
    static SceneObject Pilots()
    {
        const float Side = 136;
        var sheet = new Canvas("Pilots") { new PageBackground() };
        // Five to a row, centred by the - 2: i = 7 lands at (2 - 2) * 142 = 0 and 440 - 162 = 278.
        // Pilots are numbered from 1.
        for (var i = 0; i < SyncDataUtil.MAX_PILOT; i++)
            sheet.Add(new PilotPicture(Side, i + 1).At((i % 5 - 2) * (Side + 6), 440 - i / 5 * (Side + 26)));
        return sheet.Host;
    }

    /// <summary>As it is sold, and at its best, over a sky that is full.</summary>
    [GalleryPage("Fleet/Over a busy sky")]
    static SceneObject Sky()
    {
        var page = new SceneObject("Sky") { new StarBackground(Color.Hex("#2F7F9C"), Color.Hex("#A0508C"), 11) { Speed = 6 } };
        // Remainders scatter the shots without chance, so the page looks the same each time. For i
        // = 2, 74 % 71 = 3 gives X -3.2 and 106 % 117 = 106 gives Y 4.8; X stays within 3.5 of the
        // centre and Y within 5.8.
        for (var i = 0; i < 40; i++)
            page.Add(new SceneObject("Shot", at: new(i * 37 % 71 / 10f - 3.5f, i * 53 % 117 / 10f - 5.8f))
            {
                new SpriteRenderer($"enemy-bullets/{(i % 2 == 0 ? "orb" : "pearl")}"),
            });
        var sheet = new Canvas("Ships");
        for (var i = 0; i < ShipModel.All.Length; i++)
        {
            // Plain skin on the left and best on the right, 68 apart, which leaves a small gap
            // between ships drawn 60 wide.
            sheet.Add(Ship(ShipModel.All[i], 0, Place(i) - new Vector2(34, 0)));
            sheet.Add(Ship(ShipModel.All[i], ShipModel.All[i].BestSkin, Place(i) + new Vector2(34, 0)));
        }
        page.Add(sheet.Host);
        return page;
    }

    /// <summary>What moves or glows on the best skin of each.</summary>
    [GalleryPage("Fleet/At their best")]
    static SceneObject Best()
    {
        var page = new SceneObject("Best") { new StarBackground() };
        for (var i = 0; i < ShipModel.All.Length; i++)
            page.Add(ShipPages.Stand(ShipModel.All[i].Number, ShipModel.All[i].BestSkin, new(i % Columns * 1.72f - 2.58f, 4.4f - i / Columns * 2.6f), 1, false));
        return page;
    }

    /// <summary>Each weapon has a picture and a rhythm of its own. Five fire, then the next five.</summary>
    [GalleryPage("Fleet/Firing")]
    static SceneObject Firing() => InTurns("Firing", 4, ShipModel.All.Chunk(5).Select(static five =>
    {
        // The offset of 2 centres a full row of five, from -2.8 to 2.8. A last group with fewer
        // ships leaves the places on the right empty.
        var row = new SceneObject("Row");
        for (var i = 0; i < five.Length; i++)
            row.Add(WeaponPages.Gun(five[i].Number, new((i - 2) * 1.4f, -4.4f), level: 7));
        return row;
    }));

    /// <summary>What each gains in its super form; it changes there, holds, blinks and changes back.</summary>
    [GalleryPage("Fleet/Evolved")]
    static SceneObject Evolved() => InTurns("Evolved", 5, ShipModel.All.Chunk(3).Select(static three =>
    {
        var row = new SceneObject("Row");
        for (var i = 0; i < three.Length; i++)
        {
            // The middle ship stands at Y 1 and the outer ones at -2, which leaves room for wider
            // forms.
            var gun = WeaponPages.Gun(three[i].Number, new((i - 1) * 2.4f, -2 + i % 2 * 3), level: 7);
            gun.Add(new Evolving { ship = three[i].Number });
            row.Add(gun);
        }
        return row;
    }));

    /// <summary>Each ship at its three evolve levels.</summary>
    [GalleryPage("Fleet/Evolve levels")]
    static SceneObject Levels() => InTurns("Levels", 2, ShipModel.All.Chunk(5).Select(static five =>
    {
        var rows = new SceneObject("Rows");
        for (var i = 0; i < five.Length; i++)
            for (var level = 1; level <= WKShipSkin.ShiningLevel; level++)
            {
                // One ship per row and one evolve level per column, with level 2 in the middle.
                // The guns do not fire, so only the forms differ.
                var gun = WeaponPages.Gun(five[i].Number, new((level - 2) * 2.4f, 4.4f - i * 2.2f), level: 0, fires: false);
                gun.Add(new Evolving { ship = five[i].Number, level = level });
                rows.Add(gun);
            }
        return rows;
    }));

    /// <summary>To be told apart with closed eyes.</summary>
    [GalleryPage("Fleet/Sounds")]
    static SceneObject Sounds() => InTurns("Sounds", 2.5f, ShipModel.All.Select(static model => WeaponPages.Gun(model.Number, new(0, -4), level: 7)));

    internal static SceneObject InTurns(string name, float seconds, IEnumerable<SceneObject> things)
    {
        var page = new SceneObject(name) { new StarBackground() };
        // Copied to an array because the sequences passed in build new objects whenever they are
        // enumerated; a second pass would switch objects that are not on the page.
        SceneObject[] all = [.. things];
        foreach (var one in all)
        {
            // Switched off before joining the page, so that none starts ahead of its turn.
            one.SetActive(false);
            page.Add(one);
        }
        var turn = 0;
        page.Components[0].Every(0, seconds, () =>
        {
            // Adding the length before taking the remainder keeps the index from going negative:
            // with 4 groups, turn 0 switches off number 3 and then switches on number 0. There
            // must be at least one group, since a remainder by 0 throws.
            all[(turn + all.Length - 1) % all.Length].SetActive(false);
            all[turn++ % all.Length].SetActive(true);
        });
        return page;
    }

    sealed class Evolving : Component
    {
        /// <summary>
        /// The ship's number, counted from 1. It picks the ship's own forms and, less 1, its entry
        /// in evolveLevel.
        /// </summary>
        public int ship;

        /// <summary>Above 0 it is shown at this evolve level, and stays.</summary>
        public int level;

        /// <summary>
        /// Tied to enabling and not to the first start, because InTurns switches the same objects
        /// off and on again.
        /// </summary>
        protected override void OnEnabled() => Run(level > 0 ? Stay() : Show());

        IEnumerator<Wait> Stay()
        {
            yield return 0.3f;
            // The array has one entry per ship, while several copies of a ship stand side by side
            // at different levels. Each copy therefore writes its level and then switches its form
            // on without a wait between.
            ItemManager.evolveLevel[ship - 1] = level;
            InChildren<WKShipSkin>().anim.Play("Evolved", 0);
            foreach (var form in Host.AllInChildren<EvolveForm>(inactive: true).Where(form => form.ship == ship))
            {
                // The EvolveForm component is turned off so that it does not control the form,
                // which is then shown by hand.
                form.On = false;
                form.form.SetActive(true);
            }
        }

        IEnumerator<Wait> Show()
        {
            // Kept in an array so that the forms switched on later are the very ones switched off
            // at the end.
            var forms = Host.AllInChildren<EvolveForm>(inactive: true).Where(form => form.ship == ship).ToArray();
            foreach (var form in forms)
                form.On = false;
            // The waits add up to 0.5 + 0.7 + 2 + 1 = 4.2 seconds, within the 5 that the page
            // gives a group. Longer waits would be cut off before the ship changes back.
            yield return 0.5f;
            var skin = InChildren<WKShipSkin>();
            skin.anim.Play("Evolve", 0);
            yield return 0.7f;
            Array.ForEach(forms, static form => form.form.SetActive(true));
            yield return 2;
            skin.anim.Play("Evolve_Last", 0);
            yield return 1;
            Array.ForEach(forms, static form => form.form.SetActive(false));
            skin.anim.Play("Evolve_Out", 0);
        }
    }

    static Image Ship(ShipModel model, int skin, Vector2 at, Look look = null)
    {
        // Scaling by 60 / 150 draws a 160-wide icon 64 wide, so that the ship inside it measures
        // 60 and its margin is left over.
        const float Drawn = 150; // of the icon's 160
        var picture = IconConfig.GetShipSkinSprite(model.Number, skin);
        var image = new Image(picture, picture.Size.X * Small / Drawn, picture.Size.Y * Small / Drawn) { Look = look };
        image.At(at.X, at.Y);
        return image;
    }

    /// <summary>
    /// Dividing by 2f keeps the half that centres an even number of columns: i = 5 gives (1 - 1.5)
    /// * 165 = -82.5 and 440 - 250 = 190.
    /// </summary>
    static Vector2 Place(int i) => new((i % Columns - (Columns - 1) / 2f) * 165, 440 - i / Columns * 250);
}
