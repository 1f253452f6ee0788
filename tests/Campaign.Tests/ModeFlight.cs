namespace Torvane;

/// <summary>A battle of another mode than the campaign, flown by a pilot with the ship that an average player of that level has.</summary>
/// <param name="Waves">Seconds of each wave that he saw the end of.</param>
sealed record ModeFlight(bool IsWon, float[] Waves, float Seconds)
{
    /// <param name="prepare">Sets what the mode's own screen would.</param>
    /// <param name="isOver">When the pilot has had enough.</param>
    public static ModeFlight Of(string scene, int level, Skill skill, int seed,
        Action prepare = null, int ship = 1, float atMost = 900, Func<bool> isOver = null)
    {
        using var game = new TestGame(seed);
        DecodeData.Set(GAMESTATE.LEVEL, level);
        PilotShips.Equip(level, ship);
        ItemManager.startShip = ship - 1;
        GameManager.levelScene = level;
        prepare?.Invoke();
        game.Load(scene);
        game.Step(2);
        var pilot = new Pilot(skill, seed);
        List<float> waves = [];
        var (wave, begun) = (0, 0d);
        game.RunUntil(() =>
        {
            pilot.Step();
            if (UISpinEndless.hasInstance)
                UISpinEndless.Instance.ClickSkip();
            var now = LevelManager.instanceExists ? LevelManager.GetWaveIndex() : wave;
            if (now != wave)
            {
                waves.Add((float)(Time.Now - begun));
                (wave, begun) = (now, Time.Now);
            }
            return GameManager.state is GameManager.State.Win or GameManager.State.GameOver
                || UIGameplay.instance is { isShowSaveMe: true } || isOver?.Invoke() == true;
        }, atMost);
        return new(GameManager.state == GameManager.State.Win, [.. waves], (float)Time.Now);
    }
}
