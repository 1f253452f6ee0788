namespace Torvane;

/// <summary>
/// Scales numbers of a boss by one difficulty, and may raise that second by second. Which numbers, and how much, may come from
/// <see cref="BossConfig"/>: so a boss is tuned without new content.
/// </summary>
public partial class WKBossDifficultyController : Component
{
    const float Least = 0.001f;

    public string id = "";
    public Label txtRage;                          // what it counts, and how far it has come
    public Image imgRage;                          // shown while it rages
    public Label olRage;                           // has a bolder outline then
    public Transform componentRoot;                // where paths begin; its boss, where nobody says
    public float difIncrDelay = 20;                // seconds before it rages
    public float difIncrPerSec;                    // 0 is never
    public float difIncrMax = 10;
    public float difficulty = 1;                   // 1 changes nothing
    public float rageDifStart = 1.2f;
    public int applyOnEnableDelayFs;               // frames
    public bool applyOnEnable, resetOnDisable;
    public Action onPreApply, onPostApply;
    public VariableReference[] varRefs = [];
    public WKBossDifficultyController[] subCtrls = [];
    public bool loadedConfig;

    public void Apply()
    {
        onPreApply?.Invoke();
        foreach (var sub in subCtrls)
        {
            sub.difficulty = difficulty;
            sub.Apply();
        }
        foreach (var reference in varRefs)
            if (reference.FindComponent(GetComponentRoot()))
                reference.Scale(difficulty);
        onPostApply?.Invoke();
    }

    /// <summary>Reads what is not known yet, and changes nothing.</summary>
    public void GetDefaults()
    {
        foreach (var reference in varRefs)
            if (reference.FindComponent(GetComponentRoot()))
                reference.ReadOriginal();
    }

    public void ResetOriginalValues()
    {
        foreach (var reference in varRefs)
            reference.ResetOriginalValue();
    }

    public void GetSubCtrls() => subCtrls = [.. Host.AllInChildren<WKBossDifficultyController>(inactive: true).Where(other => other != this)];

    public Transform GetComponentRoot() => componentRoot ??= InParents<WKBossController>()?.Transform;

    protected override void OnEnabled()
    {
        if (!loadedConfig && id != "" && BossConfig.instance.varRefs.TryGetValue(id, out var settings))
        {
            Deserialize(settings);
            loadedConfig = true;
        }
        if (applyOnEnable)
            if (applyOnEnableDelayFs < 1)
                Apply();
            else
                Run(CorApplyOnEnable());
        if (difIncrPerSec > 0)
            Run(CorIncrDif());
    }

    protected override void OnDisabled()
    {
        if (!resetOnDisable)
            return;
        difficulty = 1;
        Apply();
    }

    IEnumerator<Wait> CorApplyOnEnable()
    {
        for (var frame = 0; frame < applyOnEnableDelayFs; frame++)
            yield return Wait.Frame;
        Apply();
    }

    IEnumerator<Wait> CorIncrDif()
    {
        Apply();
        if (difIncrDelay > 0)
        {
            ShowRage(false);
            for (var left = difIncrDelay; left > 0; left--)
            {
                Say(Text("txt_rage_in", MathF.Ceiling(left)));
                yield return Math.Min(left, 1);
            }
        }
        ShowRage(true);
        difficulty = rageDifStart;
        while (true)
        {
            Apply();
            Say(Text("txt_rage", MathF.Round(difficulty * 100)));
            yield return 1;
            difficulty = Math.Clamp(difficulty + difIncrPerSec, Least, difIncrMax);
        }
    }

    void Say(string text) => txtRage?.Text = text;

    void ShowRage(bool isOn)
    {
        olRage?.Outline = isOn ? 2 : 1;
        imgRage?.Host.SetActive(isOn);
    }
}
