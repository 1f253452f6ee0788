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
                _maxWaveDamage = LevelManager.GetWaveDamage(GetGameMode(), difficultLevelCampaign, LevelManager.LevelStage - 1, LevelManager.MaxWaveIndex);
            return _maxWaveDamage;
        }
    }

    /// <summary>The factor on the player's damage in an event level. The first read of a battle uses up the booster that gives it.</summary>
    public float eventDamageMult
    {
        get
        {
            if (_eventDamageMult == 0)
                _eventDamageMult = 1 + (isEvent ? UseEventBooster() : 0);
            return _eventDamageMult;
        }
    }

    /// <summary>The battle's configuration as it ships, or nothing.</summary>
    public static JsonObject configGame => _configGame ??= loadData("DataGeneral/Game");

    public static JsonObject loadData(string path) => Content.Text($"tuning/{path}.json") is { } text ? JsonNode.Parse(text).AsObject() : null;

    /// <summary>A booster serves levels up to its own limit; the smaller one goes first.</summary>
    static float UseEventBooster()
    {
        foreach (var (key, lastLevel) in new[] { (GAMESTATE.EVENT_BOOSTER_10, 10), (GAMESTATE.EVENT_BOOSTER_20, 20) })
        {
            if (levelScene > lastLevel || !ItemManager.GetEventBoosterUsing(key))
                continue;
            var claiming = key + "Claiming";
            var isClaiming = WKEncryptedData.GetInt(claiming) > 0;
            if (!isClaiming && WKEncryptedData.GetInt(key) <= 0)
                continue;
            ItemManager.AddEventBooster(isClaiming ? claiming : key, -1);
            return EventConfig.instance.evbodp * 0.01f;
        }
        return 0;
    }
}
