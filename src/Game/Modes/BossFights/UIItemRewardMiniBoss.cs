using System.Globalization;

namespace Torvane;

/// <summary>Tells on a prize of the mini-bosses which stage it is for, and whether that is done, the next one, or locked.</summary>
public class UIItemRewardMiniBoss : Component
{
    public const int Done = 0, Current = 1, Locked = 2;

    const float Sign = 38;

    static readonly Color past = new(0.4f, 0.45f, 0.6f);

    public int numStage;
    public SceneObject currentObj, doneObj, lockObj;
    public Label txtStage;

    /// <param name="stage">From 1.</param>
    public static void Mark(ItemCell cell, int stage, int state)
    {
        var item = new UIItemRewardMiniBoss { numStage = stage, lockObj = cell.padlock.Host };
        cell.Add(new Icon("check", cell.Rect.Height * 0.5f, Ink.Green).At(0, 6).Hidden().Out(out item.doneObj));
        cell.Add(new Sheet("Number")
        {
            new Image("ui/round", Sign, Sign),
            new Image("ui/round", Sign, Sign, palette: "gold").Breathing(0.2f).Hidden().Out(out item.currentObj),
            new Label("", 20).At(0, 1).Out(out item.txtStage),
        }.Sized(Sign, Sign).Pin(0, 1).At(-6, 6));
        if (state == Done)
            cell.icon.Tint = past;
        cell.tick.Host.SetActive(false); // it would say that the chosen one is done
        cell.Add(item);
        item.SetInfo(state);
    }

    public void SetInfo(int state) => (state switch { Locked => lockObj, Done => doneObj, _ => currentObj }).SetActive(true);

    protected override void OnBegin() => txtStage.Text = numStage.ToString(CultureInfo.InvariantCulture);
}
