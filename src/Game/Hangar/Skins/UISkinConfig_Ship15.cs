/*
 * Lets the player pick one of three automatic modes for ship 15 and, with the abyss skin, set two
 * more switches for it. Build makes the boxes and ticks the mode kept in ItemManager.s15Auto. A
 * box that goes on leads through Choose to OnS15AutoToggle, which either takes the mode or flashes
 * the unlock text and moves the tick back.
 */
using static Torvane.Spaceship15;

namespace Torvane;

/// <summary>How much ship 15 does by itself, and what its third skin does with its black hole.</summary>
public class UISkinConfig_Ship15 : SingletonPopup<UISkinConfig_Ship15>
{
    const int Ship = 15;
    const float warnDur = 3;

    static readonly Gradient warnGrad = new() { { 0, Ink.Danger }, { 0.2f, Ink.Ice }, { 0.4f, Ink.Danger }, { 1, Ink.Dim } };

    public Toggle[] togS15Auto;
    public Toggle togK3ManBlaPla, togK3AtkPulEne;
    public Label txtUnlock;

    Tween twnFlash;

    static bool HasFullAuto => Inventory.GetUnlockShipSkin(Ship, AutoSkin) || ItemManager.isTryNow;

    public int s15AutoIndex
    {
        // Gives -1 while no box is on.
        get => Array.FindIndex(togS15Auto, static toggle => toggle.IsOn);
        set
        {
            // A locked full mode is ignored here and the ticks stay as they are, so callers must
            // pass another mode when they need to move the tick.
            if (value != FullAuto || HasFullAuto)
                togS15Auto[value].SetQuietly(true);
        }
    }

    public static void Show() => Instance.Open();

    /// <summary>Who does not have the first skin yet is told what it takes.</summary>
    public void OnS15AutoToggle(int index)
    {
        if (index != FullAuto || HasFullAuto)
        {
            Spaceship15.autoMode = index;
            // During a try only the running mode changes; the player's kept choice stays as it
            // was.
            if (!ItemManager.isTryNow)
                ItemManager.s15Auto = index;
            return;
        }
        // An earlier flash ends first, or two tweens would tint the same label.
        twnFlash.Stop();
        twnFlash = Tweens.Drive(this, 0, 1, warnDur, time => txtUnlock.Tint = warnGrad.At(time)).Unscaled();
        // The kept mode can itself be the locked one; the setter would ignore it and leave the
        // refused box ticked, hence the semi mode.
        s15AutoIndex = ItemManager.s15Auto == FullAuto ? SemiAuto : ItemManager.s15Auto;
    }

    protected override Element Build()
    {
        // The order matters: a box's place in this list is the mode number that is stored.
        string[] modes = ["txt_s15_full", "txt_s15_semi", "txt_s15_manual"];
        togS15Auto = new Toggle[modes.Length];
        var ways = new Column(8, 520) { new ToggleGroup() };
        for (var i = 0; i < modes.Length; i++)
        {
            // Each lambda needs its own copy, as the loop's variable would be 3 by the time a box
            // is ticked.
            var index = i;
            ways.Add(new CheckBox(Text(modes[i]), changed: isOn => Choose(index, isOn), width: 520)
            {
                new Label(Spaceship15.GainOf(i), 22, Ink.Green, 160, 40, Align.Right).Pin(1, 0.5f),
            }.Out(out togS15Auto[i]));
        }
        if (!HasFullAuto)
            togS15Auto[FullAuto].Host.Add(new LVGrayscaleUI { _Amount = 1, haveText = true });
        var hasAbyss = Inventory.GetUnlockShipSkin(Ship, AbyssSkin);
        s15AutoIndex = ItemManager.s15Auto == FullAuto && !HasFullAuto ? SemiAuto : ItemManager.s15Auto;
        return new PopupFrame(Text("title_s15_auto"), 620, hasAbyss ? 780 : 640, Hide)
        {
            new Column(22, 540)
            {
                ways,
                new Label(Text("txt_s15_locked"), 20, Ink.Dim, 520, 30).Hidden(Inventory.GetUnlockShipSkin(Ship, AutoSkin)).Out(out txtUnlock),
                new Label(Text("txt_s15_about"), 22, Ink.Ice, 520, 230, Align.Left, wrap: true),
                new CheckBox(Text("txt_s15_place"), Spaceship15.s15k3manBlaPla, static isOn => Spaceship15.s15k3manBlaPla = isOn, 520).Hidden(!hasAbyss)
                    .Out(out togK3ManBlaPla),
                new CheckBox(Text("txt_s15_attack"), Spaceship15.s15k3atkPulEne, static isOn => Spaceship15.s15k3atkPulEne = isOn, 520).Hidden(!hasAbyss)
                    .Out(out togK3AtkPulEne),
            }.At(0, -20),
        };
    }

    void Choose(int index, bool isOn)
    {
        if (isOn)
            OnS15AutoToggle(index);
    }
}
