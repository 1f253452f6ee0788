/*
 * Shows a bubble with an icon and an amount over the ship for three seconds. Build makes it
 * hidden, and ShowTalk fills it, places it and lets it spring up. OnLateFrame then moves it along
 * with the ship until the timer calls HidePopupTalk.
 */
using System.Globalization;
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>What the ship says of a surprise that it has just collected, in a bubble over it.</summary>
public class UIShipTalk : Component
{
    const float Stay = 3;

    public static UIShipTalk instance;

    public SceneObject popupTalk;
    public Label txtValueLucky;
    public Image imgIconLucky;

    /// <summary>By kind of surprise.</summary>
    public Picture[] sprLucky =
        [
            .. new[] { GOLD, ITEM_POWER, ITEM_SUPER, ITEM_LIFE, ITEM_SHIELD, ITEM_BOMB, CRYSTAL, NORMAL_CHEST, EPIC_CHEST, TICKET_MINISHIP, PIECE }
                .Select(static kind => RewardLook.Of(kind).Icon),
        ];

    public static Sheet Build()
    {
        var ui = new UIShipTalk();
        return new Sheet("Ship talk")
        {
            ui,
            new Image("ui/bubble", 170, 84)
            {
                new Row(10) { new Icon("gold", 52).Out(out ui.imgIconLucky), new Label("", 30).Out(out ui.txtValueLucky) }.At(0, 4),
            }.Hidden().Out(out ui.popupTalk),
        };
    }

    /// <summary>
    /// indexLucky is a place in sprLucky, so the order of that list matters: 0 is gold, 6 crystal,
    /// 10 a piece.
    /// </summary>
    public void ShowTalk(int indexLucky, int valueLucky)
    {
        popupTalk.SetActive(true);
        txtValueLucky.Text = valueLucky == 1 ? "x1" : valueLucky.ToString(CultureInfo.InvariantCulture);
        imgIconLucky.Picture = sprLucky[indexLucky];
        Follow();
        popupTalk.Transform.LocalScale = new(0.4f);
        popupTalk.Transform.ScaleTo(1, 0.3f).With(Ease.OutBack);
        // Drops the hiding still due from an earlier talk; else a bubble shown two seconds after
        // another would go after one.
        Cancel(HidePopupTalk);
        After(Stay, HidePopupTalk);
    }

    public void HidePopupTalk() => popupTalk.SetActive(false);

    protected override void OnWake() => instance = this;

    protected override void OnLateFrame()
    {
        if (popupTalk.ActiveSelf)
            Follow();
    }

    /// <summary>It stays over the ship, and on the screen.</summary>
    void Follow()
    {
        const float Above = 1.1f, Side = 2.6f, Top = 5.4f;
        // With no ship the bubble stays where it was.
        if (Player.Instance is not { } ship)
            return;
        var at = ship.Transform.Position;
        // A ship at (3, 5) gets its bubble at (2.6, 5.4), not at (3, 6.1).
        popupTalk.Transform.Position = new(Math.Clamp(at.X, -Side, Side), Math.Min(at.Y + Above, Top));
    }
}
