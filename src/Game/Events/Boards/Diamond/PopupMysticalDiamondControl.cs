/*
 * Shows the saved map of covered, open and emptied cells, and turns presses into claims, lamp use
 * and new maps. A press first changes and saves the model through the manager, then plays a
 * coroutine that only replays the result. While it runs, the model has already moved on: Finding
 * relies on the DiamondFind for what happened, and Fill paints the state after the whole move.
 * Board builds the cells and counters that the later steps animate, and the click handlers return
 * at once while IsPlaying holds.
 */
using Torvane.BrisaEvent.Model;
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The map of 49 cells, with the diamonds that were found and the lamp below it.</summary>
sealed class PopupMysticalDiamondControl : BoardPopup<PopupMysticalDiamondControl>
{
    /// <summary>
    /// Step is the distance between the centres of two cells, so cells of 92 stand 5 apart. Middle
    /// shifts the map within the board, and must be added wherever a place on the map is used
    /// outside it.
    /// </summary>
    const float Size = 92, Step = 97, Middle = -10;
    const int Side = MysticalDiamondAssetData.Side;

    static readonly Color covered = Color.Hex("#9AE8FF").Fade(0.16f);

    /// <summary>The energy is counted at the top of the page.</summary>
    static readonly Vector2 energyPlace = new(-290, 598);

    readonly ItemCell[] cells = new ItemCell[MysticalDiamondAssetData.Cells];

    /// <summary>Where the finds are counted.</summary>
    readonly Dictionary<TypeRewardAll, Element> counters = [];

    Sheet map;
    bool isOpened;

    protected override BoardManager Event => Diamonds;

    protected override (string Icon, string Help) Signs => ("search", "msg_diamond_help");

    protected override Element Wallet =>
        new Wallet((PictureOf(EVENT_MYSTICALDIAMOND_ENERGY), static () => Data.energy, () => PopupBoardBuy.Show(Diamonds)),
            (Purse.Crystals.Icon, static () => Purse.Crystals.Owned(), Purse.MoreCrystals));

    /// <summary>Small finds rise from their cell; one takes dozens of them.</summary>
    protected override bool IsBrief => true;

    static MysticalDiamondManager Diamonds => MysticalDiamondManager.Instance;

    /// <summary>
    /// Read anew on each use, because ResetData puts another object into dbModel. A reference kept
    /// here would go on showing the old map.
    /// </summary>
    static MysticalDiamondDBModel Data => Diamonds.dbModel;

    [Enters(MiniEvent.MYSTICAL_DIAMOND)]
    static MiniEventDoor Door() => Diamonds.Door(Show);

    protected override void PlayOnce()
    {
        // The first open cell in map order is pressed. With none open a new map is bought at once,
        // without the question that ClickNewMap can ask.
        if (Data.listMapItem.Find(static cell => cell.status == MapItemStatus.Unlock) is { } cell)
            ClickCell(cell.index);
        else
            BuyMap();
    }

    protected override Element Board()
    {
        map = new Sheet("Map").Sized(Step * Side, Step * Side);
        for (var cell = 0; cell < cells.Length; cell++)
        {
            // The handler needs its own copy of the number: the loop variable is shared, so all
            // presses would otherwise ask for the value it ends with.
            var (at, place) = (cell, PlaceOf(cell));
            map.Add((cells[cell] = new ItemCell("search", "", Tier.Common, Size, () => ClickCell(at))).At(place.X, place.Y));
            Fill(cell);
        }
        if (!isOpened)
            Unfold(cells);
        isOpened = true;
        var found = new Row(30);
        foreach (var kind in new[]
        {
            EVENT_MYSTICALDIAMOND_DIAMONDRED, EVENT_MYSTICALDIAMOND_DIAMONDORANGE, EVENT_MYSTICALDIAMOND_DIAMONDBLUE, EVENT_MYSTICALDIAMOND_DIAMONDGREEN,
        })
        {
            var tag = new PriceTag("gold", Diamonds.Owned(kind), 30);
            tag.icon.Picture = PictureOf(kind);
            found.Add(tag);
            counters[kind] = tag.icon;
        }
        var road = Road(EVENT_MYSTICALDIAMOND_REMOTE);
        var foot = Foot();
        foot.Add(new IconButton("refresh", ClickNewMap, 64) { new Icon("crystal", 26).Pin(1, 0).At(6, -4) }.WithTip(Text("btn_new_board")));
        var lamp = new IconButton("sun", ClickLamp, 64).WithBadge(Data.lamp);
        lamp.icon.Picture = PictureOf(EVENT_MYSTICALDIAMOND_LAMP);
        foot.Add(lamp);
        (counters[EVENT_MYSTICALDIAMOND_REMOTE], counters[EVENT_MYSTICALDIAMOND_LAMP]) = (road.eventItem.icon, lamp);
        return new Sheet("Diamonds")
        {
            new Image("ui/glow", 1000, 1000, Color.Hex("#2AB8E0").Fade(0.22f)) { Look = new() { Additive = 1 } }.At(0, Middle),
            road, map.At(0, Middle), found.At(0, -390), foot.At(0, -462),
        };
    }

    /// <summary>
    /// Cells run left to right and then down, while Y grows upwards from the middle cell. With a
    /// Side of 7, cell 0 lies at (-291, 291), cell 24 at (0, 0) and cell 48 at (291, -291).
    /// </summary>
    static Vector2 PlaceOf(int cell) => new((cell % Side - Side / 2) * Step, (Side / 2 - cell / Side) * Step);

    void Fill(int at)
    {
        var (cell, gift, status) = (cells[at], Data.Of(at, Diamonds.assetData), Data.listMapItem[at].status);
        cell.Tier = status == MapItemStatus.Unlock ? RewardLook.Of(gift.index).Tier : status == MapItemStatus.Lock ? Tier.Rare : Tier.Common;
        cell.frame.Tint = status switch
        {
            MapItemStatus.Unlock => new(1.25f, 1.3f, 1.4f),
            MapItemStatus.Lock => new(0.62f, 0.66f, 0.85f),
            _ => Color.White.Fade(0.22f),
        };
        if (status == MapItemStatus.Lock)
            cell.icon.Set("search");
        else
            cell.icon.Picture = PictureOf(gift.index);
        cell.icon.Tint = status switch { MapItemStatus.Unlock => Color.White, MapItemStatus.Lock => covered, _ => Color.White.Fade(0) };
        // Only an open cell tells its number, and only above 1. Finds that the board counts itself
        // show none.
        cell.amount.Text = status == MapItemStatus.Unlock && gift.value > 1 && !Diamonds.IsCounted(gift.index)
            ? ItemRewardAll.ValueText(gift.index, gift.value)
            : "";
    }

    void ClickCell(int at)
    {
        if (IsPlaying)
            return;
        Sound(GAMESTATE.SOUND_EVENT_LUCKYDRAW_MOVE);
        if (Data.listMapItem[at].status != MapItemStatus.Unlock)
        {
            cells[at].Transform.ShakePlace(6, 0.25f).Unscaled();
            if (Data.listMapItem[at].status == MapItemStatus.Lock)
                ShowOpen();
            return;
        }
        // Claim has no test of its own for the energy, so this one must come first.
        if (Data.energy < 1)
        {
            PopupBoardBuy.Show(Diamonds);
            return;
        }
        var (find, present) = Diamonds.Claim(at);
        Spot = PlaceOf(at) + new Vector2(0, Middle);
        Play(map, Finding(find), present);
    }

    /// <summary>For who presses what is still covered: the way leads over what lies open.</summary>
    void ShowOpen()
    {
        ToastManager.Show(Text("msg_diamond_covered"));
        foreach (var cell in Data.listMapItem)
            if (cell.status == MapItemStatus.Unlock)
                cells[cell.index].Transform.PunchScale(0.25f, 0.6f, 4).Unscaled();
    }

    IEnumerator<Wait> Finding(DiamondFind find)
    {
        cells[find.Cell].Transform.PunchScale(0.3f, 0.25f, 3).Unscaled();
        // The claim has already dealt the next map, so the old remote is known only from the find.
        // It flies off before Turning paints the new cells over the old ones.
        if (find.Kind == EVENT_MYSTICALDIAMOND_REMOTE)
        {
            Sound(GAMESTATE.SOUND_DAILY_SUCCESS);
            yield return Fly(find.Cell, find.Kind);
            foreach (var wait in Turning(find.Cell))
                yield return wait;
            yield break;
        }
        const float Line = Step * Side * 1.3f, Round = Step * 4;
        switch (find.Kind)
        {
            case EVENT_MYSTICALDIAMOND_ROW:
                Blast(find, MysticalDiamondAssetData.Row, new(0, PlaceOf(find.Cell).Y), new(Line, Step * 2));
                break;
            case EVENT_MYSTICALDIAMOND_COL:
                Blast(find, MysticalDiamondAssetData.Column, new(PlaceOf(find.Cell).X, 0), new(Step * 2, Line));
                break;
            case EVENT_MYSTICALDIAMOND_BOMB:
                Blast(find, MysticalDiamondAssetData.Around, PlaceOf(find.Cell), new(Round, Round));
                break;
        }
        foreach (var wait in Uncovering(find.Uncovered, find.Cell))
            yield return wait;
        // A magnet's only gift is the diamond it pulls, so its own cell and the others taken all
        // send off that kind. With three matching diamonds open, four cells are taken, the gift is
        // worth 4 and four diamonds fly. For other finds the model still tells what lay in an
        // emptied cell, since taking changes only the status.
        var isMagnet = find.Kind is >= EVENT_MYSTICALDIAMOND_MAGNETICRED and <= EVENT_MYSTICALDIAMOND_MAGNETICGREEN;
        // Ends as the wait of the last flight, so the coroutine stays until that drop lands. When
        // nothing flies, this short beat is left.
        var landing = Beat(0.12f);
        foreach (var taken in find.Taken)
        {
            var kind = isMagnet ? find.Gifts[0].index : Data.Of(taken, Diamonds.assetData).index;
            cells[taken].icon.Transform.ScaleTo(0, 0.16f).Unscaled();
            if (Diamonds.IsCounted(kind))
                landing = Fly(taken, kind);
            if (taken != find.Cell)
                yield return Beat(0.06f);
        }
        yield return landing;
    }

    /// <summary>Light goes over all that it reaches, and what lies open there jumps.</summary>
    void Blast(DiamondFind find, int[][] reach, Vector2 at, Vector2 size)
    {
        Sound(GAMESTATE.SOUND_EVENT_DIAMOND_BOMB);
        map.Transform.ShakePlace(8, 0.3f).Unscaled();
        // Cells uncovered by this claim are left out, since Uncovering is about to animate their
        // scale itself. Those already empty jump as well.
        foreach (var cell in reach[find.Cell].Except(find.Uncovered))
            cells[cell].Transform.PunchScale(0.25f, 0.2f, 3).Unscaled();
        var light = new Image("ui/glow", size.X, size.Y, Ink.Gold) { Look = new() { Additive = 1 } }.At(at.X, at.Y);
        map.Add(light);
        light.FadeTo(0, 0.45f).With(Ease.InCubic).Unscaled().Then(() => light.Host.Destroy());
    }

    /// <summary>A find goes to where it is counted. Returns how long that takes.</summary>
    Wait Fly(int cell, TypeRewardAll kind)
    {
        var time = IsQuick ? 0.08f : 0.45f;
        var counter = counters.GetValueOrDefault(kind);
        var drop = new Icon("gift", Size * 0.6f) { Picture = PictureOf(kind) }.At(PlaceOf(cell).X, PlaceOf(cell).Y + Middle);
        place.page.Cover(drop);
        drop.Transform.PunchScale(0.4f, time, 2).Unscaled();
        // The drop lies on the page and not on the map, so the counter's position is brought into
        // page coordinates. Energy has no entry in counters and goes to its fixed place.
        drop.Rect.AnchoredMoveTo(counter == null ? energyPlace : place.page.Transform.ToLocal(counter.Transform.Position), time).With(Ease.InBack).Unscaled()
            .Then(() =>
        {
            drop.Host.Destroy();
            Sound(GAMESTATE.SOUND_EVENT_LUCKYDRAW_ROLL);
            if (counter != null)
                counter.Transform.PunchScale(0.4f, 0.2f, 3).Unscaled();
        });
        return Wait.Real(time);
    }

    /// <summary>Cells turn over, the nearest first.</summary>
    IEnumerable<Wait> Uncovering(IEnumerable<int> uncovered, int from)
    {
        // The distance in steps, cut to a whole number, makes the rings. A straight neighbour is 1
        // step away and a diagonal one about 1.41, so all eight fall into ring 1, while the
        // starting cell is ring 0. An empty list leaves only the closing beat.
        foreach (var ring in uncovered.Distinct().GroupBy(cell => (int)((PlaceOf(cell) - PlaceOf(from)).Length() / Step)).OrderBy(static ring => ring.Key))
        {
            foreach (var cell in ring)
            {
                Fill(cell);
                cells[cell].Transform.LocalScale = new(0, 1);
                cells[cell].Transform.ScaleTo(1, 0.18f).With(Ease.OutBack).Unscaled();
            }
            Sound(GAMESTATE.SOUND_CLICK);
            yield return Beat(0.05f);
        }
        yield return Beat(0.08f);
    }

    /// <summary>The new map spreads from where the remote lay.</summary>
    IEnumerable<Wait> Turning(int from)
    {
        // The old cells fold to no width before Uncovering fills them, which hides the change of
        // content. The model must hold the new map by now.
        foreach (var cell in cells)
            cell.Transform.ScaleTo(new Vector2(0, 1), 0.1f).Unscaled();
        yield return Beat(0.12f);
        foreach (var wait in Uncovering(Enumerable.Range(0, cells.Length), from))
            yield return wait;
    }

    void ClickLamp()
    {
        if (IsPlaying)
            return;
        // Without a lamp its description opens, and a map with nothing covered keeps the lamp.
        // ShowAll runs as the argument is evaluated, so the lamp is spent and saved before the
        // animation starts.
        if (Data.lamp < 1)
            UIItemInfo.Show(EVENT_MYSTICALDIAMOND_LAMP);
        else if (Data.IsCovered)
            Play(map, Uncovering(Diamonds.ShowAll(), MysticalDiamondAssetData.Middle).GetEnumerator());
    }

    /// <summary>What lies open goes with the old one.</summary>
    void ClickNewMap()
    {
        if (IsPlaying)
            return;
        // Without enough crystals the question is skipped too, because BuyMap then only shows what
        // is missing.
        if (IsQuick || GoldInapp.crystal < MysticalDiamondManager.NewMapPrice)
            BuyMap();
        else
            DialogConfirm.Show(Text("txt_do_you_buy_item"), BuyMap, title: Text("btn_new_board"),
                picture: static () => new PriceTag("crystal", MysticalDiamondManager.NewMapPrice, 52));
    }

    void BuyMap()
    {
        // False means that nothing was spent or dealt. After a purchase the cells turn from the
        // middle, the one cell that the new map has open.
        if (Diamonds.BuyMap())
            Play(map, Turning(MysticalDiamondAssetData.Middle).GetEnumerator());
        else
            UIDialogBuyItem.ShowNotEnoughCrystal(MysticalDiamondManager.NewMapPrice);
    }
}
