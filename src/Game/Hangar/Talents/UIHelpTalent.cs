namespace Torvane;

/// <summary>Explains the talents. Whoever has begun to collect pieces of matrix items gets stones for them afterwards, once.</summary>
public class UIHelpTalent : HelpPopup<UIHelpTalent>
{
    protected override (string Icon, string Text)[] Lines =>
    [
        ("star", Text("txt_help_talent_draw")), ("user", Text("txt_help_talent_limit")), ("powerup", Text("txt_help_talent_power")),
    ];

    public static void Show() => Instance.Open();

    public override void Hide() => Hide(static () =>
    {
        if (UITransferStone.Due.Any())
            Stored.Once("TransferStone", UITransferStone.Show);
    });
}
