namespace Torvane;

/// <summary>The last gift of a disc: its power leaps over to the ship, whose bombs are electric from then on.</summary>
public class WKBoss_Disc_Die : Component
{
    public LineBeamAnimator[] lbas = [];

    public void Play()
    {
        var ship = PlayerController.Instance;
        foreach (var beam in lbas)
        {
            beam.endObj = ship.Transform;
            beam.Host.SetActive(true);
        }
        ship.bombType = BombType.Electro;
    }
}
