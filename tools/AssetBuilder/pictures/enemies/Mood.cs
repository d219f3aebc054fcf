public enum Mood { Calm, Blink, Angry, Hurt, Mouth }
