using System.Globalization;

namespace Torvane;

/// <summary>A stage of the mini bosses: done, the next one, or locked.</summary>
public class UIItemRewardMiniBoss : Component
{
    const int Done = 0, Locked = 2;

    public int numStage;
    public SceneObject stage, currentObj, doneObj, lockObj;
    public Label txtStage;

    public void SetInfo(int state) => (state switch { Locked => lockObj, Done => doneObj, _ => currentObj }).SetActive(true);

    protected override void OnBegin() => txtStage.Text = numStage.ToString(CultureInfo.InvariantCulture);
}
