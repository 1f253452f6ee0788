/*
 * Turns the controller's settings into JSON and back through two plain classes, which hold names
 * and numbers but no live components. Deserialize runs when the controller is enabled and the
 * config has a text for its id, before the difficulty is applied. Serialize goes the other way and
 * puts the text under the id in BossConfig, which SerializeAndSave then has saved.
 */
using System.Text.Json;

namespace Torvane;

/// <summary>Its settings as a text, which <see cref="BossConfig"/> carries. What such a text leaves out is 0, false or empty.</summary>
public partial class WKBossDifficultyController
{
    public class SerializableWKBossDifficultyController
    {
        public string id = "";
        public float difIncrDelay, difIncrPerSec, difIncrMax, difficulty;
        public bool applyOnEnable, resetOnDisable;
        public SerializableVariableReference[] varRefs = [];
    }

    public class SerializableVariableReference
    {
        public string componentName = "", componentPath = "", variablePath = "";
        /// <summary>
        /// An original of -9999 means not read yet, so scaling reads it from the component first.
        /// Left out of the text it is 0, which counts as known, and the number then scales from 0.
        /// </summary>
        public float strength, originalValue;
        public bool inversed;
        public float incrementStep;
    }

    /// <summary>A text that cannot be read changes nothing.</summary>
    public void Deserialize(string json)
    {
        SerializableWKBossDifficultyController read;
        try
        {
            read = ConfigJson.Read<SerializableWKBossDifficultyController>(json);
        }
        catch (JsonException exception)
        {
            Log.Error($"The settings of boss tuning \"{id}\" cannot be read: {exception.Message}");
            return;
        }
        // The JSON text null parses without an error and gives no object.
        if (read == null)
            return;
        (id, difIncrDelay, difIncrPerSec, difIncrMax) = (read.id, read.difIncrDelay, read.difIncrPerSec, read.difIncrMax);
        (difficulty, applyOnEnable, resetOnDisable) = (read.difficulty, read.applyOnEnable, read.resetOnDisable);
        var told = read.varRefs ?? [];
        // References are matched by index. With 2 here and 5 in the text, 3 are added; with fewer
        // in the text, those past its end keep their values.
        if (told.Length > varRefs.Length)
            varRefs = [.. varRefs, .. told[varRefs.Length..].Select(static _ => new VariableReference())];
        for (var i = 0; i < told.Length; i++)
        {
            var (to, from) = (varRefs[i], told[i]);
            (to.componentName, to.componentPath, to.variablePath) = (from.componentName, from.componentPath, from.variablePath);
            (to.strength, to.originalValue, to.inversed, to.incrementStep) = (from.strength, from.originalValue, from.inversed, from.incrementStep);
        }
        Log.Info("Deserialized Boss Config: \n" + json);
    }

    /// <summary>For developers: to the clipboard, and into the config of this run.</summary>
    public void Serialize()
    {
        var json = ConfigJson.Write(new SerializableWKBossDifficultyController
        {
            id = id, difIncrDelay = difIncrDelay, difIncrPerSec = difIncrPerSec, difIncrMax = difIncrMax,
            difficulty = difficulty, applyOnEnable = applyOnEnable, resetOnDisable = resetOnDisable,
            varRefs = Array.ConvertAll(varRefs, static from => new SerializableVariableReference
            {
                componentName = from.componentName, componentPath = from.componentPath, variablePath = from.variablePath,
                strength = from.strength, originalValue = from.originalValue, inversed = from.inversed, incrementStep = from.incrementStep,
            }),
        }, isIndented: true);
        Clipboard.Text = json;
        Log.Info($"Serialized Boss Config: {id} \n{json}");
        // Without an id there is no key to store under, so the text goes only to the clipboard and
        // the log.
        if (id != "")
            BossConfig.instance.varRefs[id] = json;
    }

    public void SerializeAndSave()
    {
        Serialize();
        BossConfig.instance.ForceSave();
    }
}
