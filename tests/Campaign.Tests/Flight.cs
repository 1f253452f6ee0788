namespace Torvane;

/// <summary>One level, flown by a pilot with the ship that an average player has by then.</summary>
/// <param name="Waves">Seconds of each wave that he saw the end of.</param>
/// <param name="Deaths">In which waves, from 1.</param>
/// <param name="Killers">What each of these deaths came from: with a boss its attack.</param>
sealed record Flight(int Level, Skill Skill, bool IsWon, float[] Waves, int[] Deaths, string[] Killers)
{
    const string Death = "Player Die False ";

    /// <param name="ship">Its number; it is as far upgraded as the free ones.</param>
    /// <param name="outfit">The level that the player has reached, whose outfit he brings. It is the one that he flies where nobody says.</param>
    /// <param name="scene">Of another kind of battle, and what that needs to know.</param>
    public static Flight Of(int level, Skill skill, int seed, int revives = 1, LevelCaimpaign difficulty = LevelCaimpaign.Medium,
        int ship = 1, string scene = "Level", Action setUp = null, int outfit = 0)
    {
        using var game = new TestGame(seed);
        DecodeData.Set(GAMESTATE.LEVEL, level);
        ItemManager.startShip = ship - 1;
        (GameManager.levelScene, GameManager.difficultLevelCampaign) = (level, (int)difficulty);
        setUp?.Invoke();
        PilotShips.Equip(outfit > 0 ? outfit : level, ship, isLent: ItemManager.isSpecialMode);
        game.Load(scene);
        game.Step(2);
        var pilot = new Pilot(skill, seed);
        List<float> waves = [];
        List<int> deaths = [];
        List<string> killers = [];
        var killer = "";
        WKDebug.publicLogExtra = true;
        Log.Written += Listen;
        var (wave, begun) = (0, 0d);
        Assert.True(game.RunUntil(() =>
        {
            pilot.Step();
            var now = LevelManager.instanceExists ? LevelManager.GetWaveIndex() : wave;
            if (now != wave)
            {
                waves.Add((float)(Time.Now - begun));
                (wave, begun) = (now, Time.Now);
            }
            if (UIGameplay.instance is { isShowSaveMe: true } display)
            {
                deaths.Add(wave + 1);
                killers.Add(killer);
                display.HideSaveMe();
                if (revives-- <= 0)
                    return true;
                GameManager.Instance.Relife(3);
            }
            return GameManager.state == GameManager.State.Win || GameManager.countSave > GameManager.Instance.GetMaxRevive();
        }, 900), $"Level {level} hangs in wave {wave + 1} with seed {seed}: {string.Join(", ", GameManager.aliveEnemies.Select(static enemy => $"{enemy.Host.Name} {enemy.VisualTransform.Position}"))}");
        Log.Written -= Listen;
        var isWon = GameManager.state == GameManager.State.Win;
        if (isWon)
            waves.Add((float)(Time.Now - begun));
        return new(level, skill, isWon, [.. waves], [.. deaths], [.. killers]);

        void Listen(LogLine line)
        {
            if (!line.Text.StartsWith(Death, StringComparison.Ordinal))
                return;
            killer = line.Text[Death.Length..].Replace("TH", "").Trim();
            if (killer == "" || killer.StartsWith("Wrapper", StringComparison.Ordinal))
                killer = Touching();
            // By the time that the battle stops, the boss is laughing already.
            if (WKBossController.instances is [{ currentClipName: var blow }, ..])
                killer = $"{blow} {killer}";
        }
    }

    /// <summary>The log has no name for an enemy that the ship flew into, nor for what lies there by itself.</summary>
    static string Touching()
    {
        const float Near = 0.2f;
        List<Hit> hits = [];
        Physics.OverlapCircle(PlayerController.Instance.Transform.Position, Near, Layers.Mask(Layers.Enemy, Layers.EnemyBullet), hits);
        if (hits.Find(static hit => hit.Object.Tag is "Ebull" or "ShieldEnemy").Object is not { } thing)
            return "nobody";
        if (thing.GetEnemy(checkParent: true) is { } enemy)
            return enemy.Host.Name.Replace("(Clone)", "");
        return thing.Transform.Parent is { } parent ? $"{parent.Host.Name}/{thing.Name}" : thing.Name;
    }
}
