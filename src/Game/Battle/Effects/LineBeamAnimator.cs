namespace Torvane;

/// <summary>A beam of energy between two places or things, or along a chain of them.</summary>
public sealed class LineBeamAnimator : Component
{
    const float ArcHeight = 2;

    public LineRenderer line;
    public Vector2 startPos, endPos;
    public Transform startObj, endObj;
    public bool updateStartPos = true, updateEndPos = true;
    public bool reversed;
    public Transform[] chainNodes = [];           // two or more: it runs through them instead
    public bool autoArc;                          // which then stand on half an ellipse
    public Transform impact;                      // is kept at its end

    // Its width: a step from 1 to maxMult.
    public bool updateSize = true;
    public float widthMult = 1, maxMult = 3, minWidth = 1.5f, maxWidth = 3;
    public float textureScrollSpeed = 8, textureLengthScale = 3; // copies a second, length of one

    protected override void OnWake() => line ??= Get<LineRenderer>();

    protected override void OnEnabled()
    {
        Switch(true);
        UpdateBeam();
    }

    protected override void OnDisabled() => Switch(false);

    protected override void OnFrame() => UpdateBeam();

    public void UpdateBeam()
    {
        if (startObj != null)
            Transform.Position = startObj.Position;
        if (updateStartPos)
            startPos = Transform.Position;
        if (updateEndPos && endObj != null)
            endPos = endObj.Position;
        if (updateSize)
            line.Width = minWidth + (maxMult > 1 ? (maxWidth - minWidth) / (maxMult - 1) * (widthMult - 1) : 0);
        if (chainNodes.Length > 1)
            FollowChain();
        else
            line.Set(reversed ? endPos : startPos, reversed ? startPos : endPos);
        impact?.Position = endPos;
        line.TextureLength = textureLengthScale;
        line.ScrollSpeed = textureScrollSpeed;
    }

    void FollowChain()
    {
        line.Count = chainNodes.Length;
        for (var i = 0; i < chainNodes.Length; i++)
        {
            if (autoArc)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.PI / (chainNodes.Length - 1));
                chainNodes[i].LocalPosition = new(sin, ArcHeight * cos);
            }
            line[i] = chainNodes[i].Position;
        }
    }

    void Switch(bool isOn)
    {
        foreach (var node in chainNodes)
            node.Host.SetActive(isOn);
    }
}
