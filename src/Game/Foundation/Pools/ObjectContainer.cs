namespace Torvane;

/// <summary>
/// Fixed sets of objects, one for each kind, handed out in turn. It never shows, hides or places them: whoever takes one does.
/// </summary>
public sealed class ObjectContainer : Component
{
    public enum RESET_ACTION { NONE = -1, SET_ACTIVE_FALSE, SET_ACTIVE_TRUE }

    public SceneObject[] MainObjects = [];
    public int[] Amounts = []; // the main object counts

    readonly List<List<SkillObjContainer>> data = [];
    readonly List<bool[]> availableState = [];
    int[] startFindIndex = [];

    public IReadOnlyList<IReadOnlyList<SkillObjContainer>> Data => data;

    /// <summary>Makes the copies. The owner calls this once.</summary>
    public void OnInit()
    {
        startFindIndex = new int[MainObjects.Length];
        for (var kind = 0; kind < MainObjects.Length; kind++)
        {
            var main = MainObjects[kind];
            data.Add([.. Enumerable.Range(0, Amounts[kind]).Select(id => new SkillObjContainer(id, id == 0 ? main : main.Copy()))]);
            availableState.Add([.. Enumerable.Repeat(true, Amounts[kind])]);
        }
    }

    /// <summary>The next free object. When all are in use, the one whose turn it is is taken from its user.</summary>
    public SkillObjContainer Pop(int kind)
    {
        var free = availableState[kind];
        var start = startFindIndex[kind];
        var found = Array.IndexOf(free, true, start);
        if (found >= 0)
            startFindIndex[kind] = (found + 1) % free.Length;
        else if ((found = Array.IndexOf(free, true)) >= 0)
            startFindIndex[kind] = 0;
        else
            startFindIndex[kind] = ((found = start) + 1) % free.Length;
        free[found] = false;
        return data[kind][found];
    }

    public void Push(int kind, SkillObjContainer container) => Push(kind, container.Id);

    public void Push(int kind, Transform transform) => Push(kind, data[kind].FindIndex(container => container.Tf == transform));

    public void Push(int kind, int index) => availableState[kind][index] = true;

    /// <summary>Frees all, and shows or hides them if asked to.</summary>
    public void ResetContainer(RESET_ACTION action)
    {
        for (var kind = 0; kind < data.Count; kind++)
        {
            Array.Fill(availableState[kind], true);
            if (action != RESET_ACTION.NONE)
                foreach (var container in data[kind])
                    container.Tf.Host.SetActive(action == RESET_ACTION.SET_ACTIVE_TRUE);
        }
        Array.Clear(startFindIndex);
    }
}
