namespace Torvane;

/// <summary>
/// Another player whose sends the test writes. He lives on the game's clock:
/// <see cref="At"/> plans a step, and <see cref="Frame"/> after each frame lets it happen.
/// </summary>
public sealed class ScriptedGuest(string id, int combatPower = 5000) : RoomGuest(Reach, () => Time.Real, new()
{
    id = id, name = id, countryCode = "FR", cp = combatPower, pvpPoint = 300, ownedShip = 2, life = 3, avaOff = 1,
})
{
    readonly List<(double When, Action Do)> script = [];

    public List<(RoomPlayer Player, PvPSyncDataCode Code)> Heard { get; } = [];

    public string LevelData { get; private set; }

    /// <summary>So many seconds from now.</summary>
    public ScriptedGuest At(double seconds, Action action)
    {
        script.Add((Time.Real + seconds, action));
        return this;
    }

    public override void Step()
    {
        base.Step();
        foreach (var step in script.Where(static step => step.When <= Time.Real).OrderBy(static step => step.When).ToArray())
        {
            script.Remove(step);
            step.Do();
        }
    }

    public override void OnPropertiesChanged(RoomPlayer player, Dictionary<string, object> changed) =>
        Heard.Add((player, (PvPSyncDataCode)(byte)changed[PvPConst.KEY_EVENT_CODE]));

    /// <summary>Texts that came to him from the others' summaries.</summary>
    public List<string> Texts { get; } = [];

    public override void OnRaised(byte code, object content, int sender)
    {
        if (code == 1)
            LevelData = (string)content;
        else if (code == PvpLogSynchronizer.ReceiveLog && content is Dictionary<string, object> said)
            Texts.Add((string)said["text"]);
    }

    static Action<byte[]> Reach(Action<byte[]> tell) => PvPPhotonEventHandler.Service(tell);
}
