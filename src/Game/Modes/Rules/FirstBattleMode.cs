namespace Torvane;

/// <summary>The first battle of all, which shows how to fly. Its level comes with the player's first touch.</summary>
sealed class FirstBattleMode : CampaignMode
{
    public override bool IsAsked => GameContext.Instance.isTutorial;

    public override bool NeedsWaves => false;

    public override void LoadLevel(GameManager battle) { }

    public override void ShowFirstWave(LevelManager waves) { }

    public override void Announce(WaveDisplay banners) { }

    protected override bool HasBoss(int level) => false;

    protected override string WaveOf(LevelManager waves, int wave) => $"Level1-{wave}";
}
