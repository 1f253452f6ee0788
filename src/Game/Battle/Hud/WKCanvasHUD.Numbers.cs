/*
 * Takes a damage number from its template's pool and shows it at a position; each template loads
 * on first use, and while loading yields null nothing appears and the next call tries again.
 */
namespace Torvane;

/// <summary>Numbers that rise from what was hit.</summary>
public partial class WKCanvasHUD
{
    static Template damageNumber, damageNumberB;

    public static void ShowDamageNumber(Vector2 position, long damage) => Spawn(damageNumber ??= Content.Load("WK/DamageNumber"), position, damage);

    public static void ShowDamageNumberB(Vector2 position, long damage) => Spawn(damageNumberB ??= Content.Load("WK/DamageNumberB"), position, damage);

    static void Spawn(Template number, Vector2 position, long damage)
    {
        if (number != null)
            Pools.Of(number).Spawn(position).Get<DamageNumber>().Show(damage);
    }
}
