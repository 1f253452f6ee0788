using System.Text.Json;
using System.Text.Json.Serialization;

namespace Torvane;

/// <summary>Objects as bytes, and the target behind something that was hit.</summary>
public static class ObjectSerializationExtension
{
    static readonly JsonSerializerOptions graph = new() { IncludeFields = true, ReferenceHandler = ReferenceHandler.Preserve };

    public static byte[] SerializeToByteArray(this object obj) =>
        obj == null ? null : JsonSerializer.SerializeToUtf8Bytes(obj, obj.GetType(), graph);

    public static T Deserialize<T>(this byte[] bytes) => bytes == null ? default : JsonSerializer.Deserialize<T>(bytes, graph);

    public static Enemy GetEnemy(this SceneObject thing, bool checkParent) => checkParent ? thing.InParents<Enemy>() : thing.Get<Enemy>();

    public static Enemy GetEnemy(this Component component, bool checkParent) => component.Host.GetEnemy(checkParent);

    /// <summary>The enemy whose body was hit. Further up it counts only when the collider sits on the enemy's wrapper.</summary>
    public static Enemy GetEnemy(this Collider collider, bool checkParent)
    {
        var own = collider.Get<Enemy>();
        if (own != null || !checkParent)
            return own;
        var above = collider.InParents<Enemy>();
        return above != null && above.wrapper == collider.Transform ? above : null;
    }

    public static IDamageable GetIDamageable(this SceneObject thing, bool checkParent) =>
        checkParent ? thing.InParents<IDamageable>() : thing.Get<IDamageable>();
}
