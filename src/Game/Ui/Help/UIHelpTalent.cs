namespace Torvane;

/// <summary>Explains the talents. Whoever has begun to collect pieces of cards is offered once, afterwards, to exchange them.</summary>
public class UIHelpTalent : HelpPopup<UIHelpTalent>
{
    const string Offered = "TransferStone";
    const int RankS = 0, RankA = 1, FirstOfS = 4, FirstOfA = 10;

    /// <summary>The pieces that a card needs.</summary>
    static readonly int[] requireS = [30, 40, 80, 30], requireA = [15, 20, 15, 15, 25, 25];

    protected override (string Icon, string Text)[] Lines =>
    [
        ("star", Text("txt_help_talent_draw")), ("user", Text("txt_help_talent_limit")), ("powerup", Text("txt_help_talent_power")),
    ];

    public static void Show() => Instance.Open();

    public override void Hide() => Hide(OfferTransfer);

    /// <summary>Some card has pieces, but too few.</summary>
    public static bool CheckShowTransfer() => IsBegun(RankS, FirstOfS, requireS) || IsBegun(RankA, FirstOfA, requireA);

    static bool IsBegun(int rank, int first, int[] required) =>
        required.Where((needed, i) => ItemManager.GetValueItem(rank, first + i) is var pieces && pieces > 0 && pieces < needed).Any();

    static void OfferTransfer()
    {
        if (!Built.Popup<UITransferStone>() || WKEncryptedData.GetInt(Offered) != 0 || !CheckShowTransfer())
            return;
        UITransferStone.Show();
        WKEncryptedData.SetInt(Offered, 1);
    }
}
