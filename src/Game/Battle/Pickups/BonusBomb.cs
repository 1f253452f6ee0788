namespace Torvane;

/// <summary>A pickup for developers: a bomb that goes off at once and ends the hazards, or the tenth ship.</summary>
public class BonusBomb : FallingPickup
{
    const int Level = 8;

    public int type;

    protected override void Take()
    {
        if (type == 0)
        {
            if (UIGameplay.instance != null)
                UIGameplay.instance.isDestroySpawn = true;
            ItemInGamePlay.Instance.BoomClick(false, false);
        }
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
