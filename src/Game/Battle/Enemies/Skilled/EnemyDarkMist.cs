namespace Torvane;

/// <summary>Mists that hide parts of the field, one after another in random order. Each lifts by itself.</summary>
public class EnemyDarkMist : Component
{
    public List<SceneObject> mists = [];

    int index;
    bool init;

    public void Active()
    {
        if (!init)
            ShuffleMist();
        mists[index].SetActive(true);
        SoundManager.instance.PlaySoundFx("Cloak", 0.7f, 1);
        index = (index + 1) % mists.Count;
    }

    public void ShuffleMist()
    {
        (index, init) = (0, true);
        mists.Shuffle();
    }
}
