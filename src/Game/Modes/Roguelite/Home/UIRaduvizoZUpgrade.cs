/*
 * Shows the weapons of the ship and mounts one of them. Two choices exist side by side:
 * currentItemIndex is the weapon being looked at, and Ship.Weapon is the one mounted. The strip,
 * the arrows and the keys all end in ItemButtonClick, which changes only the first, while
 * EquipButtonClick copies it to the second. After either, UIUpdate writes all that depends on
 * them. The constructor makes the labels and cells once, and OnEnabled starts again from the
 * mounted weapon.
 */
using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>The ship between runs: the weapon that it mounts, what each weapon lends to all skills, and the figures with which a run begins.</summary>
public sealed class UIRaduvizoZUpgrade : Sheet
{
    const float CellSize = 108, PadShip = 300;

    static readonly (string Icon, string Text)[] figures =
    [
        ("swords", "run_figure_power"), ("heart", "run_figure_life"), ("wing", "run_figure_evade"), ("target", "run_figure_effect"),
    ];

    public ItemCell[] ShipButtons = [];
    public Bench bench;
    public ScrollView strip;
    public Label description;
    /// <summary>
    /// The four stats match the entries of figures by index; lent has a label for each figure of a
    /// weapon.
    /// </summary>
    public Label[] stats = new Label[4], lent = new Label[RaduvizoZStatDataSO.WeaponData.Figures];
    public MainButton equip;

    /// <summary>Leads to the talents, which unlock weapons and raise them.</summary>
    public SideButton talents;

    public Socket berserker, perfectionist;
    public Badge helpNoti;

    /// <summary>
    /// Counts from 0, as the cells and WeaponDatas do, while WEAPON_NAME and GetWeaponLevel count
    /// from 1. Weapon turns the one into the other.
    /// </summary>
    int currentItemIndex;
    RunShipPicture ship;

    static RaduvizoZManager Mode => RaduvizoZManager.Instance;

    static ShipStatsManager Ship => ShipStatsManager.Instance;

    /// <summary>As a <see cref="WEAPON_NAME"/>.</summary>
    int Weapon => currentItemIndex + 1;

    bool IsOpen => Mode.GetWeaponUnlock(currentItemIndex);

    public UIRaduvizoZUpgrade() : base("Upgrade")
    {
        ShipButtons = [.. Mode.WeaponDatas.Select((weapon, i) => Cell(weapon.CardData, i))];
        Add(bench = new("", ship = new(PadShip), () => Turn(-1), () => Turn(1),
            new IconButton("help", ShowHelp, 72).WithTip(Text("btn_info")).WithBadge(0, out helpNoti)));
        bench.Add(Bench.Strip(ShipButtons).Out(out strip));
        // Lines also fills description and lent, which UIUpdate writes to later.
        bench.Add(Bench.Panel(Lines()));
        bench.Add(Bench.Buttons(new MainButton(Text("btn_run_equip"), EquipButtonClick, 384, 118).Out(out equip),
            new SideButton(Text("btn_run_talents"), static () => UIRaduvizoZ.instance.CurrentTab = UIRaduvizoZ.TAB_INDEX.TALENT, 384, 118).Out(out talents)));
        for (var i = 0; i < figures.Length; i++)
            bench.left.Add(new Row(8, 150, 46, Align.Left) { new Icon(figures[i].Icon, 42), new Label("", 28) { Outline = 3 }.Out(out stats[i]) }.WithTip(Text(figures[i].Text)));
        bench.right.Add(Talent(TALENT_SKILL.BERSERKER, "skull").Out(out berserker));
        bench.right.Add(Talent(TALENT_SKILL.PERFECTIONIST, "star").Out(out perfectionist));
    }

    protected override void OnEnabled()
    {
        RaduvizoZTalent.Instance.ReinvokeSpecial();
        // Weapon 3 has index 2. A weapon must be mounted by now, since 0 would give -1, and
        // UIUpdate could not look that up.
        currentItemIndex = (int)Ship.Weapon - 1;
        ship.Show(Mode.GetShipClass());
        ship.Arrive();
        // A talent skill that the ship does not have is shown in grey, by a look of its own.
        berserker.face.Look = Ship.IsHaveTalentSkill(TALENT_SKILL.BERSERKER) ? null : new() { Grey = 1 };
        perfectionist.face.Look = Ship.IsHaveTalentSkill(TALENT_SKILL.PERFECTIONIST) ? null : new() { Grey = 1 };
        helpNoti.Count = UIRunHelp.SignOf(GAMESTATE.X_WEAPON_NOTI);
        UIUpdate();
        strip.Rect.AnchoredMoveXTo(0, UIRaduvizoZMap.Coming).From(UIRaduvizoZMap.Away).With(Ease.OutQuart).Unscaled();
    }

    protected override void OnFrame() => Bench.TakeKeys(() => Turn(-1), () => Turn(1), equip);

    public void ItemButtonClick(int index)
    {
        // Set before UIUpdate, which reads it for the details and for the highlighted cell.
        currentItemIndex = index;
        strip.GlideTo(ShipButtons[index].Rect);
        UIUpdate();
    }

    /// <summary>
    /// Only reached with an open weapon that is not mounted yet, because UIUpdate hides the button
    /// otherwise; the update at the end therefore puts the talents button in its place.
    /// </summary>
    public void EquipButtonClick()
    {
        Ship.Weapon = (WEAPON_NAME)Weapon;
        SoundManager.Instance.PlaySoundUI(GAMESTATE.SOUND_UPGRADE);
        ship.Transform.PunchScale(0.12f, 0.35f, 5);
        UIUpdate();
    }

    void ShowHelp()
    {
        UIRunFigures.ShowWithGift();
        helpNoti.Count = 0;
    }

    /// <summary>
    /// The length is added because % keeps the sign in C#: with six weapons, one step back from 0
    /// is (0 - 1 + 6) % 6 = 5, not -1.
    /// </summary>
    void Turn(int way) => ItemButtonClick((currentItemIndex + way + ShipButtons.Length) % ShipButtons.Length);

    /// <summary>
    /// Goes over all cells first, then the weapon being looked at, then the ship. Power is split
    /// into the ship's own and the weapon's share: a total of 120 with 20 from the weapon reads
    /// "100 +20".
    /// </summary>
    void UIUpdate()
    {
        for (var i = 0; i < ShipButtons.Length; i++)
        {
            var isOpen = Mode.GetWeaponUnlock(i);
            ShipButtons[i].Locked = !isOpen;
            // Chosen marks the mounted weapon, while the tier below marks the one being looked at;
            // they can be different cells.
            ShipButtons[i].Chosen = i + 1 == (int)Ship.Weapon;
            ShipButtons[i].amount.Text = isOpen ? Text("run_level", Mode.GetWeaponLevel(i + 1)) : "";
            ShipButtons[i].Tier = i == currentItemIndex ? Tier.Legend : Tier.Rare;
        }
        var weapon = Mode.WeaponDatas[currentItemIndex];
        bench.head.title.Text = weapon.CardData.Name;
        description.Text = IsOpen ? weapon.CardData.LocalizeDescription : Text("run_weapon_locked");
        description.Tint = IsOpen ? Ink.Ice : Ink.Danger;
        // The first figure is a plain number, the others are percentages.
        for (var i = 0; i < lent.Length; i++)
            lent[i].Text = $"+{Decimal(Mode.GetWeaponStats(Weapon, i))}{(i == 0 ? "" : "%")}";
        equip.Host.SetActive(IsOpen && Weapon != (int)Ship.Weapon);
        // The two buttons take turns: this one shows for a locked weapon and for the one already
        // mounted.
        talents.Host.SetActive(!equip.Host.ActiveSelf);
        (stats[0].Text, stats[1].Text, stats[2].Text, stats[3].Text) = ($"{Ship.TotalATK - Ship.WeaponATK:0}<color=aqua> +{Ship.WeaponATK:0}</color>",
            $"{Ship.MaxHp}", $"{Ship.TotalEvade:0}%", $"{Ship.TotalHIT:0}%");
    }

    ItemCell Cell(CardData card, int index)
    {
        var cell = new ItemCell("shot", "", Tier.Rare, CellSize, () => ItemButtonClick(index));
        cell.icon.Picture = card.Icon;
        return cell;
    }

    /// <summary>What the weapon does, and what it lends.</summary>
    Component[] Lines()
    {
        List<Component> parts =
        [
            new Label("", 25, Ink.Ice, 560, 70, wrap: true).At(0, 66).Out(out description),
        ];
        // Four wells stand at x = -240, -80, 80 and 240. Their names come from the first weapon
        // and stay the same for all; only the figures change.
        for (var i = 0; i < lent.Length; i++)
            parts.Add(new Well(150, 92)
            {
                new Label(Text(Mode.WeaponDatas[0].StatNames[i]), 20, Ink.Dim, 136, 28).At(0, 24),
                new Label("", 32) { Outline = 2.5f }.At(0, -14).Out(out lent[i]),
            }.At((i - 1.5f) * 160, -46));
        return [.. parts];
    }

    static Socket Talent(TALENT_SKILL talent, string icon)
    {
        // BERSERKER becomes "run_talent_berserker", and "_does" is added for the explanation shown
        // on a click.
        var key = $"run_talent_{talent}".ToLowerInvariant();
        return new Socket(Text(key), () => ToastManager.Show(Text(key + "_does"))).Fit(icon, Tier.Legend);
    }
}
