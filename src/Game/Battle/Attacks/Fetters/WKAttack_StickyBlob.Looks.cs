/*
 * Moves the blob's skin as a sheet of points, each on a spring. WakeLooks gives the renderer its
 * own look, and InitializeDeformableMesh makes the sheet and remembers its shape at rest.
 * StepLooks limits how often UpdateVisualEffects runs, which picks a goal for each point by how
 * the ship is held and pulls the point there. ResetLooks puts colour, shape and speeds back for
 * the next use.
 */
namespace Torvane;

/// <summary>Its skin stretches after the ship, swallows it, and springs back.</summary>
public partial class WKAttack_StickyBlob
{
    public MeshRenderer blobRenderer;
    public Look stickyBlobMaterial;               // each blob has its own copy
    public int meshSubdivisions = 20;             // cells to each side
    public float meshSize = 2;
    public bool enableVisualDeformation = true;
    public float updateFrequency = 30;
    public Vector2 stickOffset;                   // from the ship to where the skin holds it
    public float vertexInfluenceRadius = 1.5f, swallowScale = 1.1f, innerZoneRadiusFactor = 0.5f;
    public Curve stretchCurve = Curve.EaseInOut(0, 0, 1, 1);

    // Springs: while the ship is held outside, inside, and not at all.
    public float stretchStiffness = 50, stretchDamping = 7;
    public float swallowStiffness = 150, swallowDamping = 10;
    public float snapbackStiffness = 300, snapbackDamping = 15;

    Look materialInstance;
    Color originalColor;
    Mesh deformableMesh;
    Vector2[] originalVertices, vertexVelocities;
    double lastVisualUpdate;

    /// <summary>A flat sheet of cells round the middle.</summary>
    public static Mesh CreateSubdividedPlane(int xSubdivisions, int ySubdivisions, float size)
    {
        var sheet = new Mesh(xSubdivisions, ySubdivisions);
        for (var i = 0; i < sheet.Points.Length; i++)
        {
            // Points run row by row, with one more to a row than there are cells. With 20 cells
            // and size 2, point 22 is column 1 of row 1: (0.05, 0.05) on the sheet, and (-0.9,
            // -0.9) as a vertex. Both counts must be at least 1, or this divides by zero.
            sheet.Points[i] = new(i % (xSubdivisions + 1) / (float)xSubdivisions, i / (xSubdivisions + 1) / (float)ySubdivisions);
            sheet.Vertices[i] = (sheet.Points[i] - new Vector2(0.5f)) * size;
        }
        return sheet;
    }

    void WakeLooks()
    {
        if (blobRenderer == null || stickyBlobMaterial == null)
        {
            Log.Warn("Blob renderer or material not assigned!");
            return;
        }
        blobRenderer.Look = materialInstance = stickyBlobMaterial.Copy();
        materialInstance.FlashColor = explosionHintColor;
        // Kept because ShowAlpha writes over the tint; ResetLooks needs the first one.
        originalColor = materialInstance.Tint;
    }

    void ResetLooks()
    {
        materialInstance?.Tint = originalColor;
        ShowProgress(0);
        if (deformableMesh == null)
            return;
        originalVertices.CopyTo(deformableMesh.Vertices, 0);
        // Speeds left over would set the restored skin swinging again.
        Array.Clear(vertexVelocities);
    }

    void InitializeDeformableMesh()
    {
        if (blobRenderer == null)
            return;
        blobRenderer.Mesh = deformableMesh = CreateSubdividedPlane(meshSubdivisions, meshSubdivisions, meshSize);
        // A copy of its own: the mesh's vertices move, and these must stay as the shape to return
        // to.
        originalVertices = [.. deformableMesh.Vertices];
        vertexVelocities = new Vector2[originalVertices.Length];
    }

    void ShowAlpha(float alpha) => materialInstance?.Tint = materialInstance.Tint.Fade(alpha);

    /// <summary>The nearer the end, the more of the colour that warns.</summary>
    void ShowProgress(float progress) => materialInstance?.Flash = progress * progress * 0.7f;

    void StepLooks()
    {
        // At an updateFrequency of 30, more than 1/30 of a second must have passed since the last
        // update.
        if (!enableVisualDeformation || deformableMesh == null || Time.Now - lastVisualUpdate <= 1 / updateFrequency)
            return;
        UpdateVisualEffects();
        lastVisualUpdate = Time.Now;
    }

    void UpdateVisualEffects()
    {
        // In the blob's own space, like the vertices, so that the two can be compared when the
        // blob is moved or turned.
        var held = playerIsStuck ? Transform.ToLocal(playerTransform.Position + stickOffset) : default;
        // With the default values the inner zone reaches 0.5 from the middle (2 × 0.5 × 0.5).
        var isInside = playerIsStuck && held.Length() < meshSize * 0.5f * innerZoneRadiusFactor;
        var (stiffness, damping) = !playerIsStuck
            ? (snapbackStiffness, snapbackDamping)
            : isInside ? (swallowStiffness, swallowDamping)
            : (stretchStiffness, stretchDamping);
        // The point of the rim that faces the ship. A ship right in the middle has no direction,
        // and normalizing a zero vector would give no usable numbers.
        var touched = held.Length() > 1e-5f ? Vector2.Normalize(held) * (meshSize * 0.5f) : default;
        // The share of speed left after damping: 7 at a step of 0.02 leaves 0.86. The clamp
        // matters for long steps: 15 at 0.1 would give -0.5 and turn the movement round.
        var kept = Math.Clamp(1 - damping * Time.Delta, 0, 1);
        for (var i = 0; i < originalVertices.Length; i++)
        {
            var goal = originalVertices[i];
            // Swallowed, the whole skin swells by a tenth. Held outside, a point at the touched
            // place aims right at the ship, one 0.75 away goes half the way, and from 1.5 on it
            // keeps its rest shape. Not held, the goal is the rest shape itself.
            if (isInside)
                goal *= swallowScale;
            else if (playerIsStuck)
                goal += (held - goal) * stretchCurve.At(1 - Math.Clamp(Vector2.Distance(goal, touched) / vertexInfluenceRadius, 0, 1));
            // The speed changes first and the point then moves by the new one, which keeps such
            // springs steadier. A point 1 short of its goal, at stiffness 50, damping 7 and a step
            // of 0.02, gets a speed of 0.86 and moves 0.0172.
            vertexVelocities[i] = (vertexVelocities[i] + (goal - deformableMesh.Vertices[i]) * (stiffness * Time.Delta)) * kept;
            deformableMesh.Vertices[i] += vertexVelocities[i] * Time.Delta;
        }
    }
}
