namespace Torvane;

/// <summary>The skins of ship 10 bring its beams and its balls along.</summary>
public class WKShipSkin10 : WKShipSkin
{
    public readonly Ship10Parts parts = new();

    protected override void SetSkinProps() => parts.HandOver();
}

/// <summary>What the ship in a battle takes over from a skin of ship 10.</summary>
public sealed class Ship10Parts
{
    public SceneObject skillShip10;
    public Animator animShip10;
    public List<SceneObject> ballShip10 = [];
    public LineRenderer lazeMainLeft10, lazeMainRight10;
    public Particles[] psLaserMuzzle10 = [], psLaserImpact10 = [];

    public void HandOver()
    {
        if (Player.Instance is not { } player)
            return;
        (player.lazeMainLeft10, player.lazeMainRight10) = (lazeMainLeft10, lazeMainRight10);
        (player.psLaserMuzzle10, player.psLaserImpact10) = (psLaserMuzzle10, psLaserImpact10);
        if (player.ship10Controller is not { } controller)
            return;
        (controller.skillShip10, controller.animShip10, controller.ballShip10) = (skillShip10, animShip10, ballShip10);
        controller.animSkill10 = skillShip10?.Get<Animator>();
        controller.UpdateBallImages();
        controller.ActivateSkill();
    }
}
