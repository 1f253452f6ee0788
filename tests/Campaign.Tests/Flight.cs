namespace Torvane;

/// <summary>One level, flown by a pilot with the ship that an average player has by then.</summary>
/// <param name="Waves">Seconds of each wave that he saw the end of.</param>
/// <param name="Deaths">In which waves, from 1.</param>
/// <param name="Blows">The boss's attacks that killed him.</param>
sealed record Flight(int Level, Skill Skill, bool IsWon, float[] Waves, int[] Deaths, string[] Blows)
{
    const int FreeShips = 3;

    public static Flight Of(int level, Skill skill, int seed, int revives = 1, LevelCaimpaign difficulty = LevelCaimpaign.Medium)
    {
        using var game = new TestGame(seed);
        var curve = DifficultyCurve.Of(level);
        DecodeData.Set(GAMESTATE.LEVEL, level);
        for (var ship = 1; ship <= FreeShips; ship++)
        {
            DecodeData.Set(GAMESTATE.POWER_UP_SHIP2 + ship, curve.Power);
            DecodeData.Set(GAMESTATE.LIMIT_POWER2 + ship, curve.Cap - SyncDataUtil.START_BULLET);
        }
        (GameManager.levelScene, GameManager.difficultLevelCampaign) = (level, (int)difficulty);
        game.Load("Level");
        game.Step(2);
        var pilot = new Pilot(skill, seed);
        List<float> waves = [];
        List<int> deaths = [];
        List<string> blows = [];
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
                if (WKBossController.instances is [{ currentClipName: var blow }, ..])
                    blows.Add(blow);
                display.HideSaveMe();
                if (revives-- <= 0)
                    return true;
                GameManager.Instance.Relife(3);
            }
            return GameManager.state == GameManager.State.Win;
        }, 900), $"Level {level} hangs in wave {wave + 1} with seed {seed}.");
        var isWon = GameManager.state == GameManager.State.Win;
        if (isWon)
            waves.Add((float)(Time.Now - begun));
        return new(level, skill, isWon, [.. waves], [.. deaths], [.. blows]);
    }
}
