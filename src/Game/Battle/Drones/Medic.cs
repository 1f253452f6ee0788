/*
 * Fires a string of swelling shots and, when it is the battle's own drone or the one being tried,
 * brings out the ship's wings two seconds after it is tuned. ShowWings can also be called from
 * outside and starts the same wait anew.
 */
namespace Torvane;

/// <summary>Drone 7: shots that grow on their way and pass through all but bosses. It lends the ship its wings.</summary>
public sealed class Medic : MiniShipController
{
    const float Between = 0.1f, UntilWings = 2;

    static readonly float[] damages = [8.4f, 9.8f, 11.2f, 8.4f, 9.4f, 7.7f, 8.4f, 7.3f, 7.9f, 8.4f, 9];

    Routine wings;

    protected override float[] Damages => damages;

    protected override void Tune(int power)
    {
        (shootDelay, speedFire) = (2 - 0.1f * power, 15 + 0.5f * power);
        if (typeMiniShip == BattleMode.Current.OwnDrone || typeMiniShip == ItemManager.miniShipTryNow)
            ShowWings();
    }

    public void ShowWings()
    {
        // A wait still running is dropped, so quick changes of power bring the wings once.
        Halt(wings);
        wings = Run(LendWings());
    }

    protected override IEnumerator<Wait> Fire()
    {
        const int GrowingBox = 11;
        Play("Medic");
        for (var left = IsSupreme ? 6 : Math.Min(State + 1, 5); left > 0; left--)
        {
            yield return Between;
            Shoot(DroneShot.Swell, Transform.Position, type: BulletController.BULLET_MINISHIP7, box: GrowingBox);
        }
    }

    IEnumerator<Wait> LendWings()
    {
        yield return UntilWings;
        // From 6 seconds at power 0 to 10 at power 10.
        UIGameplay.instance?.droneWings?.SetInfo(6 + 0.4f * levelPower);
    }
}
