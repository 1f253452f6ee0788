namespace Torvane;

/// <summary>Colours several effects, each in its own way. No colour, or no look, leaves an effect's own.</summary>
public class WKSetParticleGroupColor : Component
{
    public static readonly Color colorNull = default;

    public Particles[] pss = [];
    public Color[] colors = [];
    public Look[] materials = [];
    public bool setOnEnable;

    public void SetColors()
    {
        for (var i = 0; i < pss.Length; i++)
        {
            if (i < colors.Length && colors[i] != colorNull)
                pss[i].SetStartColor(colors[i], false);
            if (i < materials.Length && materials[i] != null)
                pss[i].Look = materials[i];
        }
    }

    protected override void OnEnabled()
    {
        if (setOnEnable)
            SetColors();
    }
}
