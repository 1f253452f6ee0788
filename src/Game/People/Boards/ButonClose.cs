/*
 * Fills one panel with the figures of whichever player is handed to Show. Only the body is emptied
 * and built anew each time; the frame behind it stays. Show and Hide both end in MoveTo, which
 * takes the panel to 0 or back to Away.
 */
namespace Torvane;

/// <summary>More of a player on the first boards: his best ship, and how strong it is. It slides in from below, and away when it is pressed.</summary>
public sealed class ButonClose : Button
{
    const float Width = 690, High = 480, Slide = 0.3f, Away = -960;

    readonly Sheet body = new("Body");

    public ButonClose() : base(Width, High)
    {
        Clicked = Hide;
        this.At(0, Away);
        Add(new Panel(Width, High) { TakesPresses = false });
        Add(body);
    }

    public void Show(User user)
    {
        // The loop ends because DestroyNow takes the child off at once; a delayed removal would
        // leave Count as it was.
        while (body.Transform.Count > 0)
            body.Transform[0].Host.DestroyNow();
        // ReadUser stores h as the ship's number less one: ship 7 arrives as 6 and is 7 again
        // here.
        var ship = user.h + 1;
        body.Add(new Face(user.offlineAvatar, 84, user.idCountry).Pin(0, 1).At(26, -22));
        body.Add(new Label(PlayersWords.Clean(user.n, PlayersWords.Name), 34, null, 430, 48, Align.Left) { Rich = false }.Pin(0, 1).At(130, -24));
        body.Add(new Label(Text("txt_level_x", Math.Max(1, user.c)), 24, Ink.Ice, 430, 34, Align.Left).Pin(0, 1).At(130, -70));
        body.Add(new HoloPad(250).At(-178, -142));
        // fvShipSkin belongs to the favourite ship, so it counts only when that is the ship drawn.
        body.Add(new ShipPicture(ship, user.fvShip == ship ? user.fvShipSkin : 0, 240).At(-178, -6));
        body.Add(new Column(8)
        {
            UIFriendLeaderboard.Figure("bolt", Text("title_power"), $"{user.f}"),
            UIFriendLeaderboard.Figure("missile", Text("title_weapon"), $"{user.g}"),
            UIFriendLeaderboard.Figure("swords", Text("msg_combat_power"), Grouped(user.e)),
            UIFriendLeaderboard.Figure("star", Text("title_star"), Grouped(user.d)),
            UIFriendLeaderboard.Figure("planet", Text("title_endless"), Grouped(user.b)),
        }.At(170, -46));
        MoveTo(0);
    }

    public void Hide() => MoveTo(Away);

    void MoveTo(float y)
    {
        // A press during the slide would otherwise leave two tweens moving the same Rect.
        Tweens.Stop(Rect);
        Rect.AnchoredMoveYTo(y, Slide).With(Ease.OutQuad).Unscaled();
    }
}
