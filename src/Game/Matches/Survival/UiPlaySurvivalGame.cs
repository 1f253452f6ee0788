/*
 * Offers the ways to pay for a squad match in one of two layouts, chosen by the static
 * isQuickPlay: quick play alone, or creating a squad and joining one by number. The buttons all
 * end in Go, which hands this popup and the chosen join to UISurvivalPlayCost, where the checks
 * and the payment are handled.
 */
namespace Torvane;

/// <summary>Into a squad: any that lacks a pilot, a new one, or one by its number.</summary>
public sealed class UiPlaySurvivalGame : SingletonPopup<UiPlaySurvivalGame>
{
    static bool isQuickPlay;

    const int Digits = 7;

    public TextBox inputText;

    /// <summary>Squads have a day of their own.</summary>
    internal override Action Anew => UISurvivalPlayCost.Show;

    public static void Show(bool isQuickPlay)
    {
        // Must be set before Open, as Build picks the layout by it. The class name is needed
        // because the parameter hides the field.
        UiPlaySurvivalGame.isQuickPlay = isQuickPlay;
        Instance.Open();
    }

    void Go(bool isGold, bool isVideo, Action join)
    {
        if (isVideo)
            UISurvivalPlayCost.EnterForVideo(this, join);
        else
            UISurvivalPlayCost.Enter(this, isGold, join);
    }

    /// <summary>A number that is none leads nowhere.</summary>
    void Join(bool isGold, bool isVideo)
    {
        // Empty text fails to parse and brings the dialog, with this popup left open. Seven digits
        // reach 9,999,999 at most, which fits an int.
        if (int.TryParse(inputText.Text, System.Globalization.CultureInfo.InvariantCulture, out var number))
            Go(isGold, isVideo, () => SurvivalHomeManager.SendJoinSquad(number));
        else
            DialogConfirm.Show("Team ID error");
    }

    Row Ways(Action join) => Ways((isGold, isVideo) => Go(isGold, isVideo, join));

    /// <summary>
    /// Three buttons become two flags: neither, gold, or video. At 0.9 the widest row, 370 + 14 +
    /// 290 = 674, comes to about 607 and fits the 700 frame.
    /// </summary>
    static Row Ways(Action<bool, bool> go) => UISurvivalPlayCost.Ways(new(), () => go(false, false), () => go(true, false), () => go(false, true)).Scaled(0.9f);

    protected override Element Build()
    {
        // This layout leaves inputText unassigned. Join, which reads it, is reached from the other
        // layout alone.
        if (isQuickPlay)
            return new PopupFrame(Text("txt_survival_squad"), 700, 400, Hide)
            {
                new Label(SurvivalSetting.About, 26, Ink.Ice, 600, 110, wrap: true).At(0, 60),
                Ways(SurvivalHomeManager.SendQuickJoinSquad).At(0, -90),
            };
        return new PopupFrame(Text("title_squad"), 700, 620, Hide)
        {
            new SectionHeader(Text("btn_create_room")).At(0, 220),
            Ways(SurvivalHomeManager.SendCreateSquad).At(0, 124),
            new SectionHeader(Text("btn_join")).At(0, 16),
            new TextBox(380, "#") { Limit = Digits, Kind = InputKind.Digits }.At(0, -70).Out(out inputText),
            Ways(Join).At(0, -190),
        };
    }
}
