namespace Torvane;

/// <summary>A chance or a bonus of the player's side: the sum of named shares.</summary>
public class PlayerStatModifier(ExpertItemId defaultExpertItemId = ExpertItemId.NONE)
{
    /// <summary>The item that it has its interval and its cooldown from at first.</summary>
    public ExpertItemId defaultExpertItemId = defaultExpertItemId;
    public float total;
    public float checkInterval;          // seconds between two rolls
    public float lastCheck;
    public float cooldown;               // seconds after a success
    public readonly Dictionary<string, float> modifiers = [];

    float readyAt;

    /// <summary>Seconds left until it can succeed again.</summary>
    public float curCooldown => Math.Max(0, readyAt - (float)Time.Now);

    /// <summary>Sets a share, or adds to the one of that name.</summary>
    public void AddMod(string modId, float value, bool replace)
    {
        modifiers[modId] = replace ? value : modifiers.GetValueOrDefault(modId) + value;
        CalculateTotal();
    }

    public void RemoveMod(string modId)
    {
        if (modifiers.Remove(modId))
            CalculateTotal();
    }

    public void CalculateTotal() => total = modifiers.Values.Sum();

    public void StartCooldown() => readyAt = (float)Time.Now + cooldown;

    /// <summary>Rolls the chance. A failed roll uses the interval up, too.</summary>
    public bool Check(float mult = 1)
    {
        var now = (float)Time.Now;
        if (total <= 0 || readyAt > now || now < lastCheck + checkInterval)
            return false;
        lastCheck = now;
        if (Rand.Value > total * mult)
            return false;
        StartCooldown();
        return true;
    }
}
