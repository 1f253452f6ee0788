using System.Globalization;
using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>How strong everything is at a level of the campaign. One file holds it for all levels; between two of its rows the figures rise evenly.</summary>
/// <param name="Strength">Of the enemies in the first wave. What the file says is for a ship with upgrades alone, and rises with the outfit.</param>
/// <param name="Growth">What each further wave adds to that.</param>
/// <param name="Boss">The health of its boss on Medium; it rises likewise.</param>
/// <param name="Power">How far an average player has upgraded the power of his ship by then.</param>
/// <param name="Cap">And how far its weapon grows in a battle.</param>
/// <param name="Fire">The part of the shots of its waves that is fired: the first levels are for who does not dodge yet.</param>
/// <param name="Outfit">What all that he has besides makes of the damage of such a ship: talents, gear, pilots, drones, skins and better ships.</param>
readonly record struct DifficultyCurve(float Strength, float Growth, float Boss, int Power, int Cap, float Outfit, float Fire)
{
    static JsonObject rows;

    static JsonObject Rows => rows ??= LevelFile.Parse("levels/Curve.json", Content.Text("levels/Curve.json"));

    public static DifficultyCurve Of(int level)
    {
        var outfit = At(level, "outfit");
        return new(At(level, "strength") * outfit, At(level, "growth"), MathF.Round(At(level, "boss") * outfit),
            (int)At(level, "power"), (int)At(level, "cap"), outfit, At(level, "fire"));
    }

    /// <summary>In a mission the ship is lent, and what the player's own one has stays behind.</summary>
    public DifficultyCurve OfMission() => this with { Strength = Strength / Outfit, Boss = MathF.Round(Boss / Outfit), Outfit = 1 };

    /// <summary>The curve of the battle that is on.</summary>
    public static DifficultyCurve Here => BattleMode.Current.Curve;

    /// <summary>How far a player has left it behind: 1 as long as its enemies are a match for him.</summary>
    public float Lead(float most)
    {
        const float Match = 1.5f;
        return Math.Clamp(Of(ItemManager.PlayerLevel).Strength / Strength / Match, 1, most);
    }

    /// <summary>The strength of enemies in a wave, from 0. It grows for as many waves as a level has, however long a run is.</summary>
    public float InWave(int wave) => Strength * (1 + Growth * Math.Min(wave, LevelManager.LastOfLevel));

    /// <summary>A level only says how hard it is beside its neighbours.</summary>
    public void Harden(JsonObject level)
    {
        level["strength"] = Strength * (level.ContainsKey("hard") ? level["hard"].ToFloat() : 1);
        level["growth"] = Growth;
    }

    static float At(int level, string figure)
    {
        var (before, after) = ((Level: -1, Value: 0f), (Level: int.MaxValue, Value: 0f));
        foreach (var (key, row) in Rows)
        {
            if (!row.ContainsKey(figure))
                continue;
            var point = (Level: int.Parse(key, CultureInfo.InvariantCulture), Value: row[figure].ToFloat());
            if (point.Level <= level && point.Level > before.Level)
                before = point;
            if (point.Level >= level && point.Level < after.Level)
                after = point;
        }
        return before.Level == after.Level || after.Level == int.MaxValue ? before.Value
            : before.Level < 0 ? after.Value
            : before.Value + (after.Value - before.Value) * (level - before.Level) / (after.Level - before.Level);
    }
}
