namespace Torvane;

/// <summary>Enemies that a boss brings into the fight, a few at a time. They go with it.</summary>
sealed class Brood : Component
{
    public string template;
    public int most = 3;

    readonly List<Enemy> living = [];

    protected override void OnDisabled()
    {
        foreach (var one in living)
            if (one != null && one.Host.Active)
                one.QueueDes();
        living.Clear();
    }

    public void Bring(Vector2 at)
    {
        living.RemoveAll(static one => one == null || !one.Host.Active);
        if (living.Count >= most)
            return;
        living.Add(PoolUtils.Spawn<Enemy>(template, at));
        SoundManager.instance.PlaySoundFx("Bounce", 1, 0.3f);
    }
}
