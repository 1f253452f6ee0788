namespace Torvane;

/// <summary>How much the player has collected for the quest of the week, on the battle's screen.</summary>
public class UIQuestProgress : Row
{
    public static UIQuestProgress instance;

    readonly Label txtProgress;
    readonly Icon imgQuest;

    public UIQuestProgress() : base(8, 170, 38)
    {
        Align = Align.Left;
        Add(new Icon("orb", 36).Out(out imgQuest));
        Add(new Label("", 24) { Outline = 2.5f }.Out(out txtProgress));
    }

    protected override void OnWake() => instance = this;

    protected override void OnBegin()
    {
        const float BelowPilots = -108;
        if (GameManager.Instance.Mode.IsEndless)
            Rect.AnchoredPosition += new Vector2(0, BelowPilots); // the lives stand here, and a boss's health beside them
        imgQuest.Set(WeekyQuestManager.Icon);
        Write();
    }

    /// <summary>After each thing that was collected.</summary>
    public void UpdateText()
    {
        Write();
        imgQuest.Transform.PunchScale(0.4f, 0.4f, 5);
    }

    void Write()
    {
        txtProgress.Text = WeekyQuestManager.IsThrough ? Grouped(ItemManager.GetItemWeekyQuestEvent()) // the drone event counts on
            : $"{WeekyQuestManager.Collected}/{WeekyQuestManager.Current.target}";
        txtProgress.Tint = WeekyQuestManager.IsReady ? Ink.Green : Color.White;
    }
}
