namespace Torvane;

/// <summary>Fills the pools a few objects at a time, so that no frame waits for them.</summary>
public partial class GameManager
{
    sealed class ProgPoolPair(Action<int> action, int count)
    {
        public readonly Action<int> action = action;
        public int count = count;
    }

    readonly List<ProgPoolPair> progPool = [];
    int progPool_totalObjs, progPool_loadedObjs, progPool_loadedObjsThisFrame;
    Routine corProgPool;

    /// <summary>The callback makes one object at each call. It hears how many are left after that.</summary>
    public void QueueProgPool(int count, Action<int> action)
    {
        progPool_totalObjs += count;
        progPool.Add(new(action, count));
        if (corProgPool is null or { Ended: true })
            corProgPool = Run(CorProgPool());
    }

    /// <summary>One object for each pair in turn, the latest first, as many as a frame may make.</summary>
    IEnumerator<Wait> CorProgPool()
    {
        while (true)
        {
            var most = Math.Max(1, UpdateProfileBehaviour.config.progPool);
            for (var i = progPool.Count - 1; i >= 0; i--)
            {
                FillOne(i);
                if (progPool_loadedObjsThisFrame < most)
                    continue;
                ProgPoolUpdateUI();
                yield return Wait.Frame;
                progPool_loadedObjsThisFrame = 0;
            }
            if (progPool_loadedObjsThisFrame == 0 && progPool.Count > 0)
                continue;
            ProgPoolUpdateUI();
            yield return Wait.Frame;
            progPool_loadedObjsThisFrame = 0;
        }
    }

    void FillOne(int index)
    {
        var pair = progPool[index];
        pair.count--;
        if (pair.count <= 0)
            progPool.RemoveAt(index);
        if (pair.count < 0)
            return;
        pair.action(pair.count);
        progPool_loadedObjs++;
        progPool_loadedObjsThisFrame++;
    }

    void ProgPoolUpdateUI()
    {
        if (progPool_totalObjs == 0)
            return;
        if (ProgPoolUI.instance != null)
            ProgPoolUI.instance.SetProg(progPool_loadedObjs, progPool_totalObjs);
        if (progPool_loadedObjs >= progPool_totalObjs)
            progPool_loadedObjs = progPool_totalObjs = 0;
    }
}
