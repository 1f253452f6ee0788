/*
 * Answers the touch of a mine by bursting it and then, if there is a TrapManager, starting the one
 * trap that typeTrap selects.
 */
namespace Torvane;

/// <summary>Circles the target, and sets off a trap when a mine hits it.</summary>
public class HeroCircleOption : Component
{
    public int typeTrap;                   // 1 black holes, 2 rockets, 3 gifts, 4 lasers

    protected override void OnContactEnter(Collider other)
    {
        if (other.Host.Tag != HeroMineCircle.Tag)
            return;
        // This comes before the check for a manager, so the mine is used up even when no trap can
        // answer.
        HeroMineCircle.Burst(other.Transform, "EffBossHit");
        if (TrapManager.instance is not { } traps)
            return;
        // Any other value, the default 0 included, starts nothing.
        switch (typeTrap)
        {
            case 1:
                Log.Info("TRAP HOLE");
                traps.trapBlackHole.Active();
                break;
            case 2:
                Log.Info("TRAP ROCKET");
                traps.trapRocket.Active(0);
                break;
            case 3:
                Log.Info("TRAP GIFT");
                traps.trapGift.Active(4);
                break;
            case 4:
                Log.Info("TRAP LASER");
                traps.trapLaser.Active(6);
                break;
        }
    }
}
