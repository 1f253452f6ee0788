using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>Makes a wave's object from its entry in a level's file. Its enemies or rocks read their records when it wakes.</summary>
static class WaveContent
{
    /// <summary>By how many seconds the shots of one enemy may come early or late.</summary>
    const float UnevenFire = 0.4f;

    const int CrazyBombers = 3;

    public static SceneObject Build(string path, JsonNode wave)
    {
        var made = new SceneObject(path[(path.LastIndexOf('/') + 1)..]);
        var hazard = wave.ContainsKey("hazard") ? Content.Load(wave["hazard"].ToString()) : null;
        var hazards = wave.ContainsKey("hazards") ? wave["hazards"].ToInt() : 1;
        if (wave.ContainsKey("rocks"))
        {
            made.Add(new SpawnRock { nameData = path, hazard = hazard, hazards = hazards });
            return made;
        }
        var spawner = new SpawnEnemy
        {
            nameData = path, randomTimeShot = IsDrilled(wave) ? 0 : UnevenFire, hazard = hazard, hazards = hazards,
            checkMove = hazard != null, // one danger at a time: nobody fires before he has flown in
            attachBomb = true, totalEnemyModifylCrazy = CrazyBombers, attachRocket = wave.ContainsKey("rockets"),
        };
        made.Add(spawner);
        try
        {
            if (wave.ContainsKey("spin"))
                (spawner.isWaveSwapp, spawner.delayStartSwapp) = (true, wave["spin"].ToFloat());
            AddSway(made, wave, "sway", mover => mover.moveX = true);
            AddSway(made, wave, "bob", mover => mover.moveY = true);
            AddSway(made, wave, "corners", mover => mover.moveX = mover.moveY = true);
            if (wave.ContainsKey("march"))
                made.Add(new March { depth = wave["march"].ToFloat() });
        }
        catch (Exception exception)
        {
            Log.Error(exception, $"Reading the moves of the wave \"{path}\"");
        }
        return made;
    }

    /// <summary>Some of its groups fire by the beat.</summary>
    static bool IsDrilled(JsonNode wave) => wave["groups"] is JsonArray groups && groups.Any(group => group.ContainsKey("fire"));

    /// <summary>"sway": [0.5, 2] moves the wave half a unit to each side, in two seconds; on both axes it leaps from corner to corner.</summary>
    static void AddSway(SceneObject made, JsonNode wave, string key, Action<MoveWave> setAxis)
    {
        if (!wave.ContainsKey(key))
            return;
        float reach = wave[key][0].ToFloat(), seconds = wave[key][1].ToFloat();
        var mover = new MoveWave { min = -reach, max = reach, speed = seconds / 2 };
        setAxis(mover);
        made.Add(mover);
    }
}
