using System.Runtime.InteropServices;

namespace Lumaren.Engine.MonoGame;

/// <summary>The parts of a system event that the game reads; which of them hold something depends on <see cref="Type"/>.</summary>
[StructLayout(LayoutKind.Explicit, Size = 56)]
internal unsafe struct SdlEvent
{
    public const uint WindowChange = 0x200;
    public const uint OfSystem = 0x201;
    public const uint KeyDown = 0x300;
    public const uint TextDraft = 0x302;
    public const uint TextInput = 0x303;
    public const uint LongTextDraft = 0x305;
    public const uint MouseMove = 0x400;
    public const uint MouseDown = 0x401;
    public const uint MouseUp = 0x402;
    public const uint MouseWheel = 0x403;

    [FieldOffset(0)] public uint Type;

    /// <summary>What X11 says itself. The third number is the kind.</summary>
    [FieldOffset(8)] public int* System;

    [FieldOffset(12)] public byte Change;

    [FieldOffset(13)] public byte IsRepeat;
    [FieldOffset(20)] public int KeyCode;
    [FieldOffset(24)] public ushort KeyModifiers;

    [FieldOffset(12)] public fixed byte Text[32];

    /// <summary>Whoever hears of a long draft frees it.</summary>
    [FieldOffset(16)] public byte* LongText;

    [FieldOffset(16)] public byte MouseButton;
    [FieldOffset(20)] public int MouseX;
    [FieldOffset(24)] public int MouseY;

    [FieldOffset(28)] public float WheelX;
    [FieldOffset(32)] public float WheelY;
    [FieldOffset(36)] public int WheelMouseX;
    [FieldOffset(40)] public int WheelMouseY;
}
