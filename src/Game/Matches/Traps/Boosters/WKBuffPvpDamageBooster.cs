namespace Torvane;

/// <summary>The ship's shots hurt more for a while.</summary>
public sealed class WKBuffPvpDamageBooster : Component
{
    string id;
    Routine corActive;

    /// <summary>One boost at a time: another takes the place of the last, whatever its name.</summary>
    public void Activate(string buffId, float dmgIncr, float dur)
    {
        Halt(corActive);
        End();
        id = "PvpDamageBooster_" + buffId;
        GameManager.Instance.mod_Damage.AddMod(id, dmgIncr, replace: true);
        corActive = Run(Last(dur));
    }

    IEnumerator<Wait> Last(float dur)
    {
        yield return dur;
        End();
    }

    void End()
    {
        if (id != null)
            GameManager.Instance.mod_Damage.RemoveMod(id);
        id = null;
    }

    [Template("Traps/WKBuffPvpDamageBooster")]
    static SceneObject Build() => new("WKBuffPvpDamageBooster") { new WKBuffPvpDamageBooster() };
}
