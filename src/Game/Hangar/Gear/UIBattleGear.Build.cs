/*
 * Lays out the gear's page and fills it for one ship, one of its two gears and one rarity of
 * parts. Build makes the controls once; Refresh reads the level, the points and the step that
 * BattleGearManager.Next offers, and hands them to the Show methods, which only display. Ship,
 * selectedType and selectedRarity are the shared choice that all of it follows, so Refresh has to
 * run after any of them or the stored gear changes. Ships count from 0 in BattleGearManager but
 * from 1 for names, pictures and the list Ships, hence the many Ship + 1.
 */
using System.Globalization;

namespace Torvane;

// How the gear's page looks.
public partial class UIBattleGear
{
    const float Cell = 104;

    public Bench bench;
    public ShipStage stage;
    public Socket[] sockets;
    public ItemCell[] items;

    /// <summary>On the cells of parts that are new.</summary>
    public Badge[] news;

    /// <summary>Joins two gears that are both finished.</summary>
    public Image joined;
    public StatRow charge, strength, duration;
    public Label[] modNames, modStates;
    public Icon[] modIcons;
    public Well[] mods;
    public PriceButton main;
    public Label txtGain;

    /// <summary>At the ways to the neighbours.</summary>
    public Badge before, after;

    SideButton parts;
    Badge arrow;

    protected override Element Build()
    {
        // The order must be that of BattleGearType, as Refresh casts the index of a socket to the
        // type.
        sockets = [new(Capitals(Text("title_weapon")), () => Select(BattleGearType.DMG)), new(Capitals(Text("title_cloak")), () => Select(BattleGearType.BAR))];
        (items, news) = (new ItemCell[BattleGearConfig.RARITIES], new Badge[BattleGearConfig.RARITIES]);
        for (var i = 0; i < items.Length; i++)
        {
            // Declared inside the loop, so each cell's click keeps its own rarity. The index is
            // the rarity's value, which Refresh relies on as well.
            var rarity = (BattleGearRarity)i;
            items[i] = new ItemCell("gear", "", rarity.Look(), Cell, () => SelectItem(rarity)).WithTip(rarity.Name()).WithBadge(0, out news[i]);
            items[i].tick.Host.SetActive(false); // none of them is worn
        }
        (mods, modIcons, modNames, modStates) = (new Well[2], new Icon[2], new Label[2], new Label[2]);
        // The empty tip is needed: ShowMod later fetches the Tip of the well and writes its text.
        // The strength row below gets one for the same reason, as its text depends on the gear.
        for (var i = 0; i < mods.Length; i++)
            mods[i] = new Well(312, 68)
            {
                new Icon("lock", 36).Pin(0, 0.5f).At(14, 0).Out(out modIcons[i]),
                new Label("", 21, Ink.Ice, 236, 30, Align.Left).Pin(0, 0.5f).At(62, 13).Out(out modNames[i]),
                new Label("", 17, Ink.Green, 236, 24, Align.Left).Pin(0, 0.5f).At(62, -14).Out(out modStates[i]),
            }.WithTip("");
        bench = new Bench("", new ShipStage(290).Out(out stage), () => StepShip(-1), () => StepShip(1), UIPresets.Button())
        {
            Bench.Strip(items),
            Bench.Panel(
                new StatRow("energy", Text("txt_charge"), Ink.Cyan).WithTip(Text("tip_gear_charge")).Out(out charge),
                new StatRow("bolt", "", Ink.Orange).WithTip("").Out(out strength),
                new StatRow("clock", Text("txt_gear_time"), Ink.Purple).Out(out duration),
                mods[0].At(-162, -74), mods[1].At(162, -74)),
            Bench.Buttons(new PriceButton(Text("btn_charge"), ClickMain, 384, 118, "gold", "energy").WithArrow(out arrow).Out(out main),
                new SideButton(Text("btn_get_parts"), ClickGetParts, 278, 118, "chest").Out(out parts)),
            new Label("", 46, Ink.Gold, 490, 112) { Outline = 4, ShadowBlur = 12, ShadowColor = Ink.Orange }.Hidden().Out(out txtGain),
        };
        parts.caption.Size = 32;
        bench.under.Add(new SmallButton(Text("title_gear_levels"), () => UIGearLevels.Show(Level), 260, icon: "list", height: 52));
        bench.previous.WithArrow(out before);
        bench.next.WithArrow(out after);
        foreach (var way in new[] { before, after })
            way.At(-14, 0); // whole, at the edge of the screen
        bench.left.Add(sockets[0]);
        bench.right.Add(sockets[1]);
        stage.Add(new Image(Picture.White, 480, 5, Ink.Gold) { Look = new() { Additive = 1 } }.Hidden().Out(out joined));
        joined.Transform.SiblingIndex = 0;
        stage.Show(Ship + 1, ItemManager.GetSpaceshipSkinIndex(Ship + 1), Vector2.Zero);
        return new PlacePage(Place.Hangar, TabName) { bench };
    }

    public void Refresh()
    {
        var (level, points) = (Level, BattleGearManager.GetPoints(Ship, selectedType));
        var isLast = level >= BattleGearConfig.MAX_LEVEL;
        // At the last level this is a step of all zeros, so isLast has to be asked before the step
        // is read as a rise to the next level.
        var step = BattleGearManager.Next(Ship, selectedType, selectedRarity);
        bench.head.title.Text = ShipName(Ship + 1);
        for (var i = 0; i < sockets.Length; i++)
            ShowSocket(sockets[i], (BattleGearType)i);
        for (var i = 0; i < items.Length; i++)
            ShowParts(items[i], (BattleGearRarity)i, isLast);
        ShowCharge(level, points, step);
        ShowStrength(level);
        for (var i = 0; i < mods.Length; i++)
            ShowMod(i, level);
        // Next gives 0 points for a step to the next level, so Points alone tells a charge from a
        // level up.
        var isCharging = step.Points > 0;
        main.Text = isCharging ? Text("btn_charge") : Text("title_upgrade");
        main.Takes = selectedRarity.ToString();
        if (isLast)
            main.ShowNoPrice(Text("txt_gear_max"));
        else if (isCharging && Owned(selectedRarity) > 0)
            main.Set("gold", step.Gold, GoldInapp.CheckGold(step.Gold));
        else
        {
            // Reached for a level up, or for a charge without any part of the chosen rarity. The
            // price is then given in parts: Next asks for at least 1 even where none is owned, so
            // the button names what is missing.
            main.Set(GearPart.Icon(selectedType), step.Parts, Owned(selectedRarity) >= step.Parts);
            main.amount.Text += $" {selectedRarity.Name()}";
        }
        joined.Host.SetActive(BattleGearManager.IsComplete(Ship));
        // A step that cannot be paid leaves the button enabled; only the arrow goes out.
        main.Interactable = !isLast;
        arrow.Count = BattleGearManager.CanPay(Ship, selectedType, selectedRarity) ? -1 : 0;
        ShowWay();
    }

    /// <summary>Where this ship has all that it can have by now, to the nearest one that has not.</summary>
    void ShowWay()
    {
        // Counts forward through the list, wrapping past its end, to the first ship that can
        // improve. Up to half the list the sign goes to the next button, beyond it to the previous
        // one: of 10 ships, 3 steps light after, while 8 light before, as that ship is 2 back.
        // Steps is 0, and both signs are out, where this ship can improve itself or none can.
        var ships = Ships;
        var steps = CanImproveShip(Ship + 1) ? 0
            : Enumerable.Range(1, ships.Count).FirstOrDefault(step => CanImproveShip(ships[(ships.IndexOf(Ship + 1) + step) % ships.Count]));
        after.Count = steps > 0 && steps <= ships.Count / 2 ? -1 : 0;
        before.Count = steps > ships.Count / 2 ? -1 : 0;
    }

    int Owned(BattleGearRarity rarity) => BattleGearManager.GetItems(Ship, selectedType, rarity);

    void ShowSocket(Socket socket, BattleGearType type)
    {
        var level = BattleGearManager.GetLevel(Ship, type);
        // Level 0 gives (0 - 1) / 5, which integer division cuts to 0, so a gear without a level
        // takes the look of Common. The empty caption and the faded icon tell it apart.
        socket.Fit(type == BattleGearType.DMG ? "gear/weapon" : "gear/cloak",
            BattleGearManager.GetRarityFromLevel(level).Look(), level > 0 ? Capitals(GearPart.Name(level)) : "");
        socket.icon.Tint = level > 0 ? Color.White : Color.White.Fade(0.45f);
        socket.Transform.LocalScale = new(type == selectedType ? 1.12f : 0.92f);
        socket.name.Tint = type == selectedType ? Ink.Gold : Ink.Ice;
        // Asks for parts of any rarity, unlike the arrow on the main button, which follows the
        // selected one.
        socket.badge.Count = BattleGearManager.CanImprove(Ship, type) ? -1 : 0;
    }

    void ShowParts(ItemCell cell, BattleGearRarity rarity, bool isLast)
    {
        var owned = Owned(rarity);
        cell.icon.Set(GearPart.Icon(selectedType));
        cell.amount.Text = "x" + owned.ToString(CultureInfo.InvariantCulture);
        cell.Locked = false;
        cell.icon.Tint = Color.White.Fade(owned > 0 ? 1 : 0.4f);
        // Fits does not look at the amount, so a rarity with x0 can still be chosen; its icon
        // alone is faded.
        cell.Interactable = !isLast && BattleGearManager.Fits(Ship, selectedType, rarity);
        cell.frame.Tint = Color.White.Fade(cell.Interactable ? 1 : 0.45f);
        cell.Chosen = !isLast && rarity == selectedRarity;
    }

    /// <summary>
    /// With 40 of 100 points and a step of 25 the bar stands at 0.4, its preview at 0.65, and the
    /// gain reads "+25". Without parts there is no preview, since Next counts one part even then.
    /// Levels 0 and 30 need no points and show as full; their step has 0 points, which keeps the
    /// preview from dividing by 0.
    /// </summary>
    void ShowCharge(int level, int points, BattleGearManager.Step step)
    {
        var needed = BattleGearManager.GetLevelPoints(level);
        charge.bar.Value = needed == 0 ? 1 : (float)points / needed;
        charge.bar.Next = step.Points == 0 || Owned(selectedRarity) == 0 ? 0 : (float)(points + step.Points) / needed;
        charge.value.Text = needed == 0 ? "100%" : $"{points}/{needed}";
        charge.gain.Text = step.Points > 0 && Owned(selectedRarity) > 0 ? $"+{step.Points}" : "";
    }

    void ShowStrength(int level)
    {
        // The next level is capped, so at level 30 both figures are equal and Fill shows no gain.
        var (isCloak, next) = (selectedType == BattleGearType.BAR, Math.Min(level + 1, BattleGearConfig.MAX_LEVEL));
        // The cloak has three rows, at 88, 42 and -4; the weapon has two, at 76 and 16, with the
        // row of seconds hidden.
        var apart = isCloak ? 46 : 60;
        charge.At(0, isCloak ? 88 : 76);
        strength.At(0, (isCloak ? 88 : 76) - apart);
        duration.At(0, 88 - 2 * apart);
        duration.Host.SetActive(isCloak);
        strength.name.Text = Text(isCloak ? "txt_gear_refill" : "txt_gear_damage");
        strength.Get<Tip>().text = Text(isCloak ? "tip_gear_refill" : "tip_gear_damage");
        Fill(strength, Strength(level), Strength(next), Strength(BattleGearConfig.MAX_LEVEL), static figure => $"{figure}%");
        Fill(duration, Seconds(level), Seconds(next), Seconds(BattleGearConfig.MAX_LEVEL), static figure => Text("txt_seconds_x", figure));

        // Bars are shares of the figure at the last level: 40 now, 50 next and 200 at most give
        // 0.2 and 0.25, with a gain of 10.
        static void Fill(StatRow row, float now, float then, float most, Func<string, string> write)
        {
            (row.bar.Value, row.bar.Next) = (now / most, then > now ? then / most : 0);
            row.value.Text = write(Decimal(now));
            row.gain.Text = then > now ? write("+" + Decimal(then - now, "0.##")) : "";
        }

        float Seconds(int level) => BattleGearManager.GetStrength(BattleGearType.BAR, level, sub: true);
    }

    void ShowMod(int mod, int level)
    {
        // For the cloak the configuration can switch the extras off, so one may stay locked at a
        // level that would reach it.
        var (type, isOpen) = ((int)selectedType, BattleGearManager.HasModByLevel(level, selectedType, mod));
        modIcons[mod].Set(isOpen ? "bolt" : "lock");
        modNames[mod].Text = Text($"bgearModName_t{type}_i{mod}");
        modNames[mod].Tint = isOpen ? Ink.White : Ink.Dim;
        // The level needed is written as a rarity and a sublevel: level 10 is (10 - 1) / 5 = 1,
        // Rare, and 9 % 5 + 1 = 5, so "RARE V".
        modStates[mod].Text = isOpen
            ? Text("txt_active")
            : Text("txt_from_x", Capitals(GearPart.Name(BattleGearConfig.instance.gears[selectedType].modReqLv[mod])));
        modStates[mod].Tint = isOpen ? Ink.Green : Ink.Faint;
        // A figure of 0 has no duration to tell, so the brackets are left out.
        var seconds = BattleGearConfig.instance.gears[selectedType].modFxStr[mod];
        mods[mod].Get<Tip>().text = Text($"bgearModFx_t{type}_i{mod}") + (seconds > 0 ? $" ({Text("txt_seconds_x", Decimal(seconds))})" : "");
    }

    /// <summary>What a step has brought rises from the ship.</summary>
    void Rise(string gain)
    {
        txtGain.Text = gain;
        txtGain.Host.SetActive(true);
        // An earlier rise may still be running on this label. Left alone, it would pull at the
        // same position, and its end would hide the new text halfway.
        Tweens.Stop(txtGain.Rect);
        txtGain.Rect.AnchoredPosition = new(0, 180);
        txtGain.Rect.AnchoredMoveYTo(330, 0.9f).With(Ease.OutCubic).Unscaled().Then(() => txtGain.Host.SetActive(false));
    }
}
