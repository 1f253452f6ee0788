namespace Torvane;

/// <summary>The player has struck the last blow against the world boss.</summary>
public sealed class UiWinBossWorld : EndBossWorld
{
    protected override void Settle(float damage)
    {
        base.Settle(damage);
        GameManager.Instance.UpdateEndingGameProfile(true);
        GAMESTATE.isBossWorld = false;
        BossTurns.EndBattle(isWon: true);
        SoundManager.instance.PlayMusic(GAMESTATE.MUSIC_VICTORY2, false);
    }
}
