namespace Torvane;

/// <summary>A boss of the campaign alone, at one of its strengths.</summary>
sealed class BossMode() : BattleMode(GamePlayMode.BossCampaign, "BossCampaign", "LoadingBoss")
{
    /// <summary>The names of its strengths. They are not those of the levels.</summary>
    public static readonly string[] Strengths = ["btn_easy", "btn_medium", "btn_hard"];

    /// <summary>The first bosses fight alone, and so does the last one.</summary>
    const int CompanyFrom = 20, CompanyUntil = 196;

    /// <summary>On the harder strengths help comes sooner, and also between its volleys.</summary>
    const float Patience = 5, WhileBusy = 0.2f;

    /// <summary>The ship has its full power here, so that it needs a bubble only until one has seen what the boss does.</summary>
    const float Opening = 25;

    static bool HasCompany => GameManager.levelScene is >= CompanyFrom and <= CompanyUntil;

    static bool HasMuchCompany => HasCompany && GameManager.difficultLevelBoss > 1;

    public override IEnumerable<SceneObject> Parts()
    {
        yield return new("Opening") { new OpeningBubble { seconds = Opening } };
        if (HasCompany)
            yield return new("Company") { HasMuchCompany ? new BossCompany { patience = Patience, busy = WhileBusy } : new BossCompany() };
    }

    /// <summary>Who has to shoot at others, too, shall not take longer for it.</summary>
    public override float Harm => HasMuchCompany ? 1.7f : HasCompany ? 1.4f : 1;

    public override bool NeedsWaves => false;

    public override bool HasLearnedBosses => true;

    public override void LoadLevel(GameManager battle)
    {
        var boss = $"LevelBoss{GameManager.levelScene}-{GameManager.difficultLevelBoss}";
        if (WKDebugHotkey.instance != null)
            boss = WKDebugHotkey.instance.ChooseBossId(boss);
        battle.FindLevel("DataBossCampaign/" + boss, boss, Bring);
    }

    public override string Place => Text("txt_boss_x", GameManager.levelScene / LevelManager.BossEvery);

    public override void ShowFirstWave(LevelManager waves)
    {
        if (!GameContext.Instance.isTutorial)
            waves.ShowAllCampainWave();
    }

    public override void Announce(WaveDisplay banners) =>
        banners.ShowLevelMode(this, GameManager.levelScene / LevelManager.BossEvery, GameManager.difficultLevelBoss);

    public override (string, string)? TitleOf(int level, int difficulty)
    {
        var banners = WaveDisplay.Instance;
        if (level < 1 || level > banners.nameBoss.Length)
            return null;
        if (PowerController.Instance != null)
            PowerController.Instance.ShowBossCrawl(level);
        var learned = WKBossController.instances.Select(static boss => boss.newAttacks).DefaultIfEmpty().Max();
        var below = learned > 0 ? Text("txt_boss_new_attacks", learned) : "";
        return difficulty is >= 1 and <= 3 ? (Text(() => $"{Text(banners.GetBossName(level - 1))} - {new string('I', difficulty)}"), below) : null;
    }

    public override void AddResults(UIGameplay screen) => ShortResult.AddBoth<DialogBossCampaign>(screen);

    public override bool SettleWin(GameManager battle)
    {
        OnlineQuestManager.CountBoss(GameManager.levelScene / LevelManager.BossEvery);
        return true;
    }

    /// <summary>To the same boss for its next star, and after the last one to the boss behind it.</summary>
    public override void GoOn(UIGameplay screen)
    {
        var level = GameManager.levelScene + (OnlyBossTypeManager.HasAllStars(GameManager.levelScene) ? LevelManager.BossEvery : 0);
        ItemManager.levelBossQuest = Math.Min(level, OnlyBossTypeManager.LastMet) / LevelManager.BossEvery;
        ItemManager.isBackBoss = true;
        WaitScene.LoadScene("ChoseLevel");
    }

    public override int AgainEnergy => ItemManager.costEnergyCampaign;

    public override void PlayAgain(UIGameplay screen) => UIGameplay.SpendEnergyFor(Loading, AgainEnergy);

    /// <summary>A boss of the first variant takes its strength from the remote tuning of its level.</summary>
    static void Bring(Template template)
    {
        const string Prefix = "LevelBoss";
        var boss = template.Make();
        var dash = template.Name.IndexOf('-');
        if (template.Name.StartsWith(Prefix, StringComparison.Ordinal) && dash > 0 && template.Name[(dash + 1)..] == "1"
            && int.TryParse(template.Name[Prefix.Length..dash], out var level) && CampaignConfig.instance.GetBoss(level) is { } tuning)
            LevelManager.SetBossHP(boss, 0, tuning.bsm, false, tuning.hpm, tuning.asm, tuning.bnm, tuning.adm);
        if (WKDebugHotkey.instance != null)
            WKDebugHotkey.instance.OnFinishBossLoad(boss);
        AnalysticManager.PlayMode(ModePlay.BossMode, GameManager.levelScene);
    }

    public override bool DropsByChance => false;

    public override int CoinsOfKill => 10;

    /// <summary>It hits as hard as at the end of its level.</summary>
    public override void Start(GameManager battle) =>
        battle.waveDamage = LevelManager.GetWaveDamage(GamePlayMode.Campaign, GameManager.difficultLevelCampaign, Stage - 1, LevelManager.LastOfLevel);

    public override string FirstPlayKey => GAMESTATE.FIRST_PLAY_BOSS;

    public override IEnumerable<string> MadeAhead => [];

    public override bool EndsWithBoss => true;

    public override bool May(ShipTrick trick) => trick != ShipTrick.Pulse;

    public override ShipDrops Ships => new() { Power = 0, LaterByWave = null };

    /// <summary>A ship, ever more seldom.</summary>
    public override void HelpAgainst(Enemy boss, int roll, int second)
    {
        if (second < Math.Max(70 - 10 * boss.countTurnDropForBoss, 30))
            boss.CheckDropShip();
    }

    /// <summary>The first boss that a player beats here gives one for certain.</summary>
    public override CrystalDrop? CrystalOf(GameManager battle)
    {
        const string HasGiven = "FirstDropCrystalBoss";
        int level = GameManager.levelScene, difficulty = GameManager.difficultLevelBoss;
        var isFirst = difficulty == 1 && WKEncryptedData.GetInt(HasGiven) == 0;
        if (isFirst)
            WKEncryptedData.SetInt(HasGiven, 1);
        return new(CrystalDrop.OfBossMode, $"{difficulty}{level}", isFirst ? 100 : CrystalDrop.ChanceOfRematch(difficulty),
            level % LevelManager.BossEvery == 0 && level / LevelManager.BossEvery <= SyncDataUtil.maxValueCr.Length ? level / LevelManager.BossEvery : null);
    }

    public override bool Brings(Belonging thing) => thing is not (Belonging.StartShip or Belonging.ExtraLife or Belonging.Power) && base.Brings(thing);

    public override bool BeginsStrong => true;

    public override float BarrierOfKill(float ofWave, int enemies) => ofWave / BattleGearConfig.instance.barrBossDur;

    public override (string, Color?)? Difficulty => (Text(Strengths[GameManager.difficultLevelBoss - 1]), CampaignMode.TintOf(GameManager.difficultLevelBoss - 1));
}
