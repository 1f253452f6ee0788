/*
 * Sinks at a steady pace until it passes the lower limit or touches the object tagged "Player";
 * either way it is despawned.
 */
namespace Torvane;

/// <summary>A pickup for developers: a bomb that goes off at once, or the tenth ship.</summary>
public class BonusBomb : Component
{
    const float Speed = 2.2f, LowestY = -10;
    const int Level = 8;

    /// <summary>
    /// 0 sets off the bomb; any other value changes the ship and sets the bullet level to 8.
    /// </summary>
    public int type;

    protected override void OnFrame()
    {
        Transform.Position -= new Vector2(0, Speed * Time.Delta);
        if (Transform.Position.Y <= LowestY)
            PoolUtils.Despawn(Transform, true);
    }

    protected override void OnContactEnter(Collider other)
    {
        // Other colliders are ignored, so the pickup goes on falling through them.
        if (other.Host.Tag != "Player")
            return;
        if (type == 0)
            ItemInGamePlay.Instance.BoomClick(false, false);
        else
        {
            Player.Instance.ChangePlayer(Ship10);
            PlayerController.Instance.levelBull = Level;
        }
        SoundManager.instance.PlaySoundFx(GAMESTATE.SOUND_COIN);
        Player.Instance.SpawEffectTakeBonus();
        PoolUtils.Despawn(Transform, true);
    }
}
