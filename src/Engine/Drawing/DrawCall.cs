namespace Lumaren.Engine;

/// <summary>Neighbouring quads that share a texture, a blend and a clip: one call to the graphics card.</summary>
/// <param name="Page">The texture: a page of pictures or of letters; 0 is plain white.</param>
/// <param name="Blend">How they meet what lies below.</param>
/// <param name="Clip">Pixels outside are not drawn; without it, all are.</param>
/// <param name="FirstQuad">The first quad, counted over the whole frame.</param>
/// <param name="Quads">How many follow.</param>
public readonly record struct DrawCall(int Page, Blend Blend, Area? Clip, int FirstQuad, int Quads);
