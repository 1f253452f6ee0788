using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>What brings the enemies of a wave. The wave is over when it destroys its own object.</summary>
public class BaseSpawner : Component
{
    /// <summary>Those of the additional waves that are running.</summary>
    public static readonly List<BaseSpawner> additionalInstances = [];

    /// <summary>Sent into a running battle, beside its waves.</summary>
    public bool isAdditionalWave;

    /// <summary>Brings only the records at these positions; none is all of them.</summary>
    public List<int> allowedIndexes = [];

    /// <summary>What makes the field dangerous as long as the wave lasts, and how many of them.</summary>
    public Template hazard;
    public int hazards = 1;

    readonly List<SceneObject> placed = [];
    string fault;

    public static void AddAdditionalInstance(BaseSpawner spawner) => additionalInstances.AddDistinct(spawner);

    public static void RemoveAdditionalInstance(BaseSpawner spawner) => additionalInstances.Remove(spawner);

    public virtual void StartSpawn() { }

    protected override void OnDestroyed()
    {
        RemoveAdditionalInstance(this);
        EndHazards();
    }

    /// <summary>The field is as safe as before.</summary>
    public void EndHazards()
    {
        foreach (var one in placed)
            if (one != null)
                one.Destroy();
        placed.Clear();
    }

    /// <summary>They stand beside the wave, which is over when its enemies are.</summary>
    protected void BringHazards()
    {
        for (var i = 0; hazard != null && i < hazards; i++)
        {
            var made = hazard.Make();
            made.Add(new DestroySpawn());
            placed.Add(made);
        }
    }

    /// <summary>Records that cannot be read are told when the wave's turn comes.</summary>
    protected JsonNode Load(Func<string, JsonNode> load, string name)
    {
        try
        {
            return load(name);
        }
        catch (Exception exception)
        {
            fault ??= exception.Message;
            return null;
        }
    }

    /// <summary>A wave that cannot be played is over, and the battle goes on.</summary>
    protected void GiveUp(string why)
    {
        Log.Error($"The wave \"{Host.Name}\" is skipped: {fault ?? why}");
        Host.Destroy();
    }
}
