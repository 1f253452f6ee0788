/*
 * Asks how the player wants to pay for a place in a squad, then runs the matching join. Show picks
 * one of two layouts: quick play offers only the ways to pay, the other offers creating a squad or
 * entering the number of one. Each choice ends in Go, which hands the join action to
 * UISurvivalPlayCost.
 */
namespace Torvane;

/// <summary>Into a squad: any that lacks a pilot, a new one, or one by its number.</summary>
public sealed class UiPlaySurvivalGame : SingletonPopup<UiPlaySurvivalGame>
{
    static bool isQuickPlay;

    const int Digits = 7;

    public TextBox inputText;

    public static void Show(bool isQuickPlay)
    {
        // Stored before the popup opens, because Build chooses the layout by it.
        UiPlaySurvivalGame.isQuickPlay = isQuickPlay;
        Instance.Open();
    }

    void Go(bool isGold, bool isVideo, Action join)
    {
        // Video is tested first, so isGold has no effect when isVideo is set.
        if (isVideo)
            UISurvivalPlayCost.EnterForVideo(this, join);
        else
            UISurvivalPlayCost.Enter(this, isGold, join);
    }

    /// <summary>A number that is none leads nowhere.</summary>
    void ClickJoin()
    {
        // The box takes at most 7 digits, so the largest number, 9999999, fits an int. Empty text
        // fails to parse and ends in the dialog.
        if (int.TryParse(inputText.Text, System.Globalization.CultureInfo.InvariantCulture, out var number))
            Go(false, false, () => SurvivalHomeManager.SendJoinSquad(number));
        else
            DialogConfirm.Show("Team ID error");
    }

    Row Ways(Action join) => UISurvivalPlayCost.Ways(new(), () => Go(false, false, join), () => Go(true, false, join), () => Go(false, true, join));

    protected override Element Build()
    {
        if (isQuickPlay)
            return new PopupFrame(Text("txt_survival_squad"), 700, 400, Hide)
            {
                new Label(Text("survival"), 26, Ink.Ice, 600, 110, wrap: true).At(0, 60),
                Ways(SurvivalHomeManager.SendQuickJoinSquad).Scaled(0.9f).At(0, -90),
            };
        return new PopupFrame(Text("title_squad"), 700, 560, Hide)
        {
            new SectionHeader(Text("btn_create_room")).At(0, 190),
            Ways(SurvivalHomeManager.SendCreateSquad).Scaled(0.9f).At(0, 90),
            new SectionHeader(Text("btn_join")).At(0, -20),
            new TextBox(380) { Limit = Digits, Kind = InputKind.Digits }.At(-120, -130).Out(out inputText),
            new MainButton(Text("btn_join"), ClickJoin, 220, 92).At(200, -130),
        };
    }
}
