using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>What enemies do to the ship's barrier in this battle, and what raises the player's damage in event levels.</summary>
public partial class GameManager
{
    const int BarrierWithFixedDamage = 5;
    const float FixedDamage = 1000;

    static JsonObject _configGame;

    float _waveDamage, _maxWaveDamage = -1, _eventDamageMult;

    /// <summary>What one hit of the present wave takes from the barrier.</summary>
    public float waveDamage
    {
        get => UpdateProfileBehaviour.config.barrVer == BarrierWithFixedDamage ? _waveDamage = FixedDamage : _waveDamage;
        set
        {
            var config = BattleGearConfig.instance;
            _waveDamage = (config.barrStDmg ? maxWaveDamage : value) * config.barrDmgMult;
            var ship = Player.Instance;
            if (ship == null)
                return;
            var isSafe = ship.barrierHp >= _waveDamage;
            if (UIGameplay.instance != null && UIGameplay.instance.barrier != null)
            {
                var full = ship.barrierFullMaxHp;
                UIGameplay.instance.barrier.ShowDamage(full > 0 ? (int)(_waveDamage * 10 / full) : 0, _waveDamage);
                UIGameplay.instance.barrier.ShowSign(isSafe);
            }
            if (!isSafe)
                ship.CheckBarrierShutdown();
        }
    }

    /// <summary>What a hit of the level's last wave takes.</summary>
    public float maxWaveDamage
    {
        get
        {
            if (_maxWaveDamage < 0)
                _maxWaveDamage = LevelManager.GetWaveDamage(Mode.Kind, difficultLevelCampaign, LevelManager.LevelStage - 1, LevelManager.MaxWaveIndex);
            return _maxWaveDamage;
        }
    }

    /// <summary>What a booster makes of the player's damage, as a factor. The first read of a battle uses it up.</summary>
    public float eventDamageMult
    {
        get
        {
            if (_eventDamageMult == 0)
                _eventDamageMult = 1 + Mode.TakeDamageBooster();
            return _eventDamageMult;
        }
    }

    /// <summary>The battle's configuration as it ships, or nothing.</summary>
    public static JsonObject configGame => _configGame ??= loadData("DataGeneral/Game");

    public static JsonObject loadData(string path) => Content.Text($"tuning/{path}.json") is { } text ? LevelFile.Parse($"tuning/{path}.json", text) : null;
}
