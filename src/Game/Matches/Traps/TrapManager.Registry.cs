namespace Torvane;

/// <summary>The traps that other players set off. Each brings its template "Traps/" and its class's name along, and stands in no list.</summary>
public partial class TrapManager
{
    readonly Dictionary<Type, Component> traps = [];

    // Those that others ask for.

    public TrapChickenRain trapChickenRain => Trap<TrapChickenRain>();

    public TrapAngelHeart trapAngelHeart => Trap<TrapAngelHeart>();

    public TrapCorruptAttack trapCorruptAttack => Trap<TrapCorruptAttack>();

    public TrapCorruptSuper trapCorruptSuper => Trap<TrapCorruptSuper>();

    public TrapChristmasGift trapChristmasGift => Trap<TrapChristmasGift>();

    public WKBuffPvpDamageBooster buffPvpDamageBooster => Trap<WKBuffPvpDamageBooster>();

    /// <summary>The battle's one trap of a class, made when it is first needed; null while there is no template of it.</summary>
    public T Trap<T>() where T : Component
    {
        if (!traps.TryGetValue(typeof(T), out var trap))
            traps[typeof(T)] = trap = Content.Exists($"Traps/{typeof(T).Name}") ? Content.Load($"Traps/{typeof(T).Name}").Make<T>(parent: Transform) : null;
        return (T)trap;
    }
}
