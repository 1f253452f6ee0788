/*
 * Tries out panels and the behaviours attached to them, with KitPages.Page laying out each result.
 * The pages wire callbacks to local functions or lambdas, which write to a label or update the
 * panel, so the effect of a press is visible at once. Where a component needs setting up by hand,
 * that happens after its parts are in place.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The gallery's pages on panels that screens show and hide by themselves, and on what lies in them.</summary>
static class PanelPages
{
    /// <summary>
    /// Points needed for each chest, in rising order. The index of a mark is also the index of its
    /// chest and of its entry in claimed.
    /// </summary>
    static readonly int[] marks = [10, 30, 60, 100, 150];

    /// <summary>What the chests hold, the better the later.</summary>
    static readonly UIItemData[] gifts = [new(GOLD, 500), new(CRYSTAL, 5), new(ITEM_BOMB, 1), new(EPIC_CHEST, 1)];

    [GalleryPage("Panels/A panel that comes and goes")]
    static SceneObject Panel()
    {
        // The order inside matters: canvas is assigned by its own element before the close button
        // is stored in it further down.
        var panel = new Panel(560, 420)
        {
            new UIAlphaAnim(),
            new UIScaleAnim(),
            new UICanvas().Out(out UICanvas canvas),
            new Label("It grows and fades in, and waits for its longest motion before it is gone.", 28, Ink.Ice, 460, wrap: true).At(0, 50),
            new CloseButton(null).Pin(1, 1).At(14, 14).Out(out canvas.closeButton),
        };
        // Called by hand once the close button is stored, and before the first Show.
        canvas.OnInit();
        canvas.Show();
        return KitPages.Page(panel, new MainButton("SHOW", canvas.Show).At(0, -420));
    }

    [GalleryPage("Panels/Chests on the way")]
    static SceneObject Progress()
    {
        var info = new UIRewardInfo(gifts.Length);
        var progress = new UIProgress(640, "star", marks).At(0, 120);
        var claimed = new bool[marks.Length];
        progress.OnChestClicked = Press;
        var page = KitPages.Page(progress, info.Hidden(), new MainButton("+ 12", () => Collect(progress.currentEventItem + 12), 300).At(0, -300));
        // Sets the first states: with 40 points the chests at 10 and 30 can be opened, and those
        // at 60, 100 and 150 cannot.
        Collect(40);
        return page;

        // Opens a chest that has been reached, or else shows what it holds. With 40 points, chest
        // 1 is claimed and the info hidden, while chest 2 shows the first three gifts. There are
        // five chests but four gifts, so the end of the range is capped.
        void Press(int chest)
        {
            claimed[chest] = progress.currentEventItem >= marks[chest];
            info.SetData(gifts[..Math.Min(chest + 1, gifts.Length)]);
            info.SetPosition(progress.chests[chest].Transform.ToWorld(new(0, 40)));
            info.SetActive(!claimed[chest]);
            Collect(progress.currentEventItem);
        }

        // Stores the points and works out all chest states anew. Claimed is tested first, since a
        // claimed chest has its points too and would otherwise look unopened.
        void Collect(int points)
        {
            progress.SetItemQuantity(points);
            progress.SetChestState([.. marks.Select((mark, i) => claimed[i] ? UIChest.State.Open : points >= mark ? UIChest.State.Close : UIChest.State.Disable)]);
        }
    }

    [GalleryPage("Panels/A weapon")]
    static SceneObject Weapon()
    {
        var sheet = UIStatsInfoPopup.Make(out var popup);
        // Fills the popup before the page is first seen; the button repeats the same call.
        Open();
        return KitPages.Page(new MainButton("SHOW", Open).At(0, -500), sheet);

        void Open() => popup.Show(RaduvizoZ.CONSTANTS.WEAPON_NAME.TECH_MISSILE);
    }

    [GalleryPage("Panels/Lists and switches")]
    static SceneObject Lists()
    {
        var told = new Label("", 26, Ink.Dim).At(0, 420);
        var rows = new Column(26);
        for (var i = 0; i < 3; i++)
        {
            var box = new CheckBox($"Wing {i + 1}", width: 260);
            // The number is copied into indexID now. A lambda reading i itself would see its final
            // value, 3, because the loop has one i for all rounds.
            box.Host.Add(new UIToggle { indexID = i + 1, OnValueChange = (index, isOn) => told.Text = $"Wing {index}: {isOn}" });
            var list = new Selector(300, ["Attack", "Defend", "Retreat"]);
            list.Host.Add(new UIDropdown { indexID = i + 1, OnItemClick = (index, value) => told.Text = $"Wing {index}: {list.Options[value]}" });
            rows.Add(new Row(30) { box, list });
        }
        return KitPages.Page(told, rows);
    }

    [GalleryPage("Panels/Buttons with states")]
    static SceneObject States()
    {
        var told = new Label("", 26, Ink.Dim).At(0, 420);
        var rows = new Column(26);
        // One row for each value of the enum, so a new state gets a row without a change here.
        foreach (var state in Enum.GetValues<UIButton.STATE>())
        {
            var slot = new IconButton("drone", null, 110);
            var claim = new SmallButton("", null, 200, "green");
            slot.Host.Add(new UIType4Button { DecorationImages = [slot.icon], OnClick = _ => told.Text = "Once", OnDoubleClick = _ => told.Text = "Twice" }
                .Out(out UIType4Button button));
            slot.Host.Add(new ImageStateButtonComponent { Data = [new(slot.face, Colors: [Ink.Faint, Ink.White, Ink.Gold, Ink.Green])] });
            claim.Host.Add(new UIType2Button { buttonNames = ["WAIT", "GO", "CLAIM", ""] }.Out(out UIType2Button name));
            rows.Add(new Row(30) { new Label($"{state}", 26, Ink.Ice, 200, 40, Align.Left), slot, new Sheet("Place") { claim }.Sized(200, 70) });
            // States are set last, when the components and the lists they draw on have been
            // attached.
            button.SetState(state);
            name.SetState(state);
        }
        return KitPages.Page(told, rows);
    }
}
