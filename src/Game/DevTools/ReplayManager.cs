namespace Torvane;

/// <summary>Records a battle and plays it again: the same chance, and the ship on the same way. What the player pressed meanwhile is not in it.</summary>
public sealed class ReplayManager : Component
{
    const string RecordFile = "gameReplay.dat";

    public static ReplayManager instance;

    public ReplayState replayState;

    /// <summary>Where the ship was in each frame.</summary>
    public List<Vector2> way = [];

    /// <summary>The seed of the recorded battle. Without a record it is any.</summary>
    public int LoadDataFromFile()
    {
        way = [];
        if (Files.Read(RecordFile) is not { Length: >= sizeof(int) } record)
        {
            Log.Warn("Failed to load game replay data: File does not exist.");
            return Rand.Range(int.MinValue, int.MaxValue);
        }
        using var reader = new BinaryReader(new MemoryStream(record));
        var seed = reader.ReadInt32();
        while (reader.BaseStream.Length - reader.BaseStream.Position >= 2 * sizeof(float))
            way.Add(new(reader.ReadSingle(), reader.ReadSingle()));
        return seed;
    }

    public void Save(int seed)
    {
        using var record = new MemoryStream();
        using var writer = new BinaryWriter(record);
        writer.Write(seed);
        foreach (var place in way)
        {
            writer.Write(place.X);
            writer.Write(place.Y);
        }
        Files.Write(RecordFile, record.ToArray());
    }

    protected override void OnWake()
    {
        instance = this;
        Host.Keep();
    }

    [Tests("Replay")]
    static (string, Action)[] Tests() =>
    [
        (WKDebugHotkey.Is("Battles are recorded", instance is { replayState: ReplayState.Record }), static () => Turn(ReplayState.Record)),
        (WKDebugHotkey.Is("The last one comes again", instance is { replayState: ReplayState.Play }), static () => Turn(ReplayState.Play)),
    ];

    static void Turn(ReplayState state)
    {
        if (instance == null)
            new SceneObject(nameof(ReplayManager)) { new ReplayManager() }.Place();
        instance.replayState = instance.replayState == state ? ReplayState.None : state;
        UpdateProfileBehaviour.config.replay = instance.replayState != ReplayState.None;
    }
}
