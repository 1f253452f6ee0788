namespace Torvane;

/// <summary>One scene for each kind of battle. They differ in the flags of their manager, and in the bosses that stand in them.</summary>
static class BattleScenes
{
    [Scene("Level")]
    static IEnumerable<SceneObject> Level()
    {
        // What the command line asks for holds for the first battle only.
        if (LaunchOptions.Current is { Scene: "Level", Level: > 0 } asked && Time.Frame <= 1)
            GameManager.levelScene = asked.Level;
        return Battle(new() { isCampaign = true });
    }

    [Scene("BossCampaign")]
    static IEnumerable<SceneObject> BossCampaign() => Battle(new() { bossCampaign = true });

    [Scene("MiniBossMode")]
    static IEnumerable<SceneObject> MiniBossMode() => Battle(new() { miniBossMode = true });

    [Scene("BossRush")]
    static IEnumerable<SceneObject> BossRush() => Battle(new() { bossRush = true });

    [Scene("LevelEvent")]
    static IEnumerable<SceneObject> LevelEvent() => Battle(new() { isEvent = true });

    [Scene("EndLess")]
    static IEnumerable<SceneObject> EndLess() => Battle(new() { endless = true });

    [Scene("GameTournament")]
    static IEnumerable<SceneObject> GameTournament() => Battle(new() { endless = true, isTournament = true });

    [Scene("LevelHell")]
    static IEnumerable<SceneObject> LevelHell() => Battle(new() { isHellMode = true });

    [Scene("LevelDailyChalenge")]
    static IEnumerable<SceneObject> LevelDailyChalenge() => Battle(new() { isDailyChallenge = true });

    [Scene("Terra")]
    static IEnumerable<SceneObject> Terra() => Battle(new() { isTerra = true });

    [Scene("Biotox")]
    static IEnumerable<SceneObject> Biotox() => Battle(new() { isBiotox = true });

    [Scene("Hydron")]
    static IEnumerable<SceneObject> Hydron() => Battle(new() { isHydron = true });

    [Scene("Void")]
    static IEnumerable<SceneObject> Void() => Battle(new() { isVoid = true });

    [Scene("Hellion")]
    static IEnumerable<SceneObject> Hellion() => Battle(new() { isHellion = true });

    [Scene("RaduvizoZ")]
    static IEnumerable<SceneObject> RaduvizoZ() => Battle(new() { isRaduvizoZ = true });

    [Scene("Guardian")]
    static IEnumerable<SceneObject> Guardian() => Battle(new() { isGuardian = true });

    [Scene("Video")]
    static IEnumerable<SceneObject> Video() => Battle(new() { isVideo = true });

    /// <summary>What every battle has. The ship and the display come from their own templates.</summary>
    static IEnumerable<SceneObject> Battle(GameManager manager)
    {
        yield return Content.Load("Battle/Attacks").Build();
        yield return new SceneObject("GameManager") { manager };
        yield return new SceneObject("CameraFollow") { new CameraFollow(), new SceneObject("Camera") { new Camera() } };
        foreach (var part in new[] { "Battle/Background", "Battle/Ship", "Battle/Display" })
            if (Content.Exists(part))
                yield return Content.Load(part).Build();
    }
}
