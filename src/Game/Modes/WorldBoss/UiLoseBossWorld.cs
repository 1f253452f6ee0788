namespace Torvane;

/// <summary>The world boss lives on: the ship was lost, or the time was up.</summary>
public sealed class UiLoseBossWorld : EndBossWorld
{
    protected override void Settle(float damage)
    {
        base.Settle(damage);
        GameManager.Instance.UpdateEndingGameProfile(false);
        AchivermentManager.playWorldBoss++;
        AchivermentManager.Instance.UpdateData();
        SoundManager.instance.PlayMusic(GAMESTATE.MUSIC_DEFEAT, false);
        BossTurns.EndBattle(isWon: false);
        PavoRequestBehaviour.ContributeClanPoint(ClanPointSupply.BossWorld, (int)damage / 100 * 2);
    }
}
