namespace Torvane;

/// <summary>The boss of a clan, whose members wear it down together, part by part.</summary>
sealed class ClanBossMode() : BattleMode(GamePlayMode.ClanBoss, "ClanBossPlay", "LoadingClanBoss")
{
    /// <summary>By then the ship has found its power.</summary>
    const float CompanyAfter = 50;

    /// <summary>A flight may see no more than one phase of it, so jets come every half a minute.</summary>
    const float CompanyWhileBusy = 0.3f;

    /// <summary>It loses patience with a single ship sooner than the world's boss does with all of them.</summary>
    static readonly int[] hotter = [40, 75];

    public override IEnumerable<SceneObject> Parts() => [DameInTurn.Make().Host, OpeningBubble.Make(), new("Company") { new BossCompany { after = CompanyAfter, busy = CompanyWhileBusy } }];

    /// <summary>One flight would see little of it.</summary>
    public override bool MixesPhases => true;

    public override int BackButton => EventBackButton.WorldBossBattle;

    public override bool NeedsWaves => false;

    public override int Stage => ItemManager.PlayerLevel;

    public override string Place => ClanBosses.Name;

    public override Region Region => Region.OfLevel(ClanBosses.Now.level);

    public override void LoadLevel(GameManager battle)
    {
        battle.clanBoss = Content.Load(ClanBosses.Slot).Make();
        battle.clanBossController = battle.clanBoss.InChildren<WKBossController>();
        ClanBosses.Wear(battle.clanBossController);
        battle.clanBossController.Host.Add(new SharedBossTemper { hotter = hotter });
    }

    public override void ShowFirstWave(LevelManager waves) { }

    public override int Revives => 0;

    public override bool EndsItself(bool isWon)
    {
        GameManager.Instance.checkGameOver = true;
        UIGameplay.instance.HideUiObj();
        ItemManager.statusFirstGame |= !isWon;
        new EndClanBoss().Show(isWon);
        return true;
    }

    public override int CoinsOfKill => 0;

    public override bool CountsWhenLeft => true;

    public override Action WayOut => GameManager.Instance.OutOfTime;

    public override void Start(GameManager battle) =>
        battle.waveDamage = LevelManager.GetWaveDamage(Kind, GameManager.difficultLevelCampaign, Stage - 1, LevelManager.LastOfLevel);

    public override IEnumerable<string> MadeAhead => [];

    public override bool EndsWithBoss => true;

    public override float SweepShare => 0;

    public override void HelpAgainst(Enemy boss, int roll, int second) => boss.DropHelp(roll, second);

    public override CrystalDrop? CrystalOf(GameManager battle) => null;
}
