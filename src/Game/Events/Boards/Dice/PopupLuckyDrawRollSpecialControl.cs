/*
 * Lets the player set both dice before a golden roll. Show stores the callback and opens the
 * popup, each press on a face goes through Choose to ShowTarget, which previews the result from
 * the manager's data, and Play hands the two values to the callback. Nothing is rolled or spent
 * here.
 */
namespace Torvane;

/// <summary>A golden die: the player says how the two dice fall, and sees what lies there.</summary>
sealed class PopupLuckyDrawRollSpecialControl : ZELPlugins.SingletonPopup<PopupLuckyDrawRollSpecialControl>
{
    const float Size = 84;

    /// <summary>
    /// Show does not reset these, so the last choice stands when the same instance opens again.
    /// </summary>
    readonly int[] values = [1, 1];
    readonly Image[,] faces = new Image[2, 6];
    Action<int, int> roll;
    Icon target;
    Label txtTotal;

    /// <summary>
    /// Draws the preview anew before opening, because the ship may have moved since the last time.
    /// </summary>
    public static void Show(Action<int, int> roll)
    {
        var ui = Instance;
        ui.roll = roll;
        ui.ShowTarget();
        ui.Open();
    }

    protected override Element Build()
    {
        var frame = new PopupFrame(Text("txt_special_die"), 640, 590, Hide)
        {
            new Row(16) { new Icon("gift", 96).Out(out target), new Label("", 42, Ink.Gold, 110, 60).Out(out txtTotal) }.At(0, 160),
            new MainButton(Text("btn_roll"), Play, 340).At(0, -190),
        };
        for (var die = 0; die < 2; die++)
        {
            var row = new Row(10);
            for (var face = 0; face < 6; face++)
            {
                // The buttons need copies: a lambda would share the loop variables, and after the
                // loops die is 2, outside values.
                var (which, value) = (die, face + 1);
                row.Add(new Button(Size, Size, () => Choose(which, value)) { new Image($"events/dice-{value}", Size, Size).Out(out faces[die, face]) });
            }
            frame.Add(row.At(0, 44 - die * 104));
        }
        return frame;
    }

    void Choose(int die, int value)
    {
        values[die] = value;
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_EVENT_LUCKYDRAW_ROLL, isOneShot: true);
        ShowTarget();
    }

    void ShowTarget()
    {
        for (var die = 0; die < 2; die++)
            for (var face = 0; face < 6; face++)
                faces[die, face].Tint = face + 1 == values[die] ? Color.White : new(0.4f, 0.45f, 0.6f);
        var (data, assets) = (LuckyDrawManager.Instance.dbModel, LuckyDrawManager.Instance.assetData);
        txtTotal.Text = $"+{values[0] + values[1]}";
        // The lock comes first, as a held ship goes nowhere. Otherwise it is the gift on the
        // square that lies the total ahead, and a question mark where that square has none.
        target.Picture = data.Holds(values[0], values[1], assets) ? Atlas.Load(Icon.PathOf("lock"))
            : data.Of(data.Ahead(values[0] + values[1]), assets) is { } gift ? RewardLook.Of(gift.index).Icon : Atlas.Load(Icon.PathOf("help"));
        target.Transform.PunchScale(0.15f, 0.25f, 3).Unscaled();
    }

    /// <summary>
    /// The roll is given to Hide as its callback, and the values are read when that runs.
    /// </summary>
    void Play()
    {
        if (IsShowed)
            Hide(() => roll(values[0], values[1]));
    }
}
