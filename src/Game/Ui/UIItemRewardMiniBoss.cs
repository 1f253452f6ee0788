using System.Globalization;

namespace Torvane;

/// <summary>Tells on a prize of the mini-bosses which stage it is for, and whether that is done, the next one, or locked.</summary>
public class UIItemRewardMiniBoss : Component
{
    public const int Done = 0, Current = 1, Locked = 2;

    const float Sign = 38;

    public int numStage;
    public SceneObject currentObj, doneObj, lockObj;
    public Label txtStage;

    /// <param name="stage">From 1.</param>
    public static void Mark(ItemCell cell, int stage, int state)
    {
        var item = new UIItemRewardMiniBoss { numStage = stage, lockObj = cell.padlock.Host };
        cell.Add(new Image("ui/round", Sign, Sign) { new Label("", 20).At(0, 1).Out(out item.txtStage) }.Pin(0, 1).At(-6, 6));
        cell.Add(new Image("ui/round", Sign, Sign, palette: "green") { new Icon("check", 23).At(0, 1) }.Pin(1, 0).At(6, -6).Hidden().Out(out item.doneObj));
        cell.Add(new Image("ui/round", Sign, Sign, palette: "gold") { new Icon("play", 21).At(1, 1) }.Pin(1, 0).At(6, -6).Breathing(0.12f).Hidden().Out(out item.currentObj));
        cell.Add(item);
        item.SetInfo(state);
    }

    public void SetInfo(int state) => (state switch { Locked => lockObj, Done => doneObj, _ => currentObj }).SetActive(true);

    protected override void OnBegin() => txtStage.Text = numStage.ToString(CultureInfo.InvariantCulture);
}
