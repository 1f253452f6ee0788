namespace Torvane;

/// <summary>What kind of battle it is, and what only matches answer.</summary>
public partial class GameManager
{
    /// <summary>All by which this kind of battle differs from others. Ask it for the rule, not which one it is.</summary>
    internal BattleMode Mode = BattleMode.Of(GamePlayMode.Campaign);

    /// <summary>The view of testers whom the remote configuration names.</summary>
    public static bool isInspector => pxc is { i: > 0 } && WKEncryptedData.GetBool("Inspector");

    public virtual bool IsValidMatch() => true;

    public virtual bool IsPVPGameStarted() => false;

    public virtual void RegisterGoChat() { }

    public virtual void RegisterReplay() { }

    public virtual void SendShortChat(int chatCode) { }
}
