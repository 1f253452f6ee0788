namespace Torvane;

/// <summary>Shows an object of an <see cref="ObjectContainer"/> at a marker. Animations call it.</summary>
public sealed class SpawnObject : Component
{
    public Transform pos;
    public int idObject;
    public ObjectContainer container;

    SkillObjContainer spawnObj;

    public void Spawn()
    {
        spawnObj = container.Pop(idObject);
        spawnObj.Tf.Position = pos.Position;
        spawnObj.Tf.Host.SetActive(true);
    }

    public void Despawn()
    {
        if (spawnObj == null)
            return;
        spawnObj.Tf.Host.SetActive(false);
        container.Push(idObject, spawnObj);
        spawnObj = null;
    }
}
